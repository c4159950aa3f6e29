import type { ProductRecord } from '@/contract/records/product';

type Key = 'id' | 'product_template_id' | 'mother_product_id';
type Products = readonly ProductRecord[];

/**
 * The stored products with these ids, in their order, as far as they are still sold. Where several suppliers sell one,
 * the offer of the given supplier goes before that of others.
 */
export const findStored = (storedProducts: Products, ids: readonly string[], key: Key, merchantId?: string) => {
  const found = new Map<string | undefined, ProductRecord>();
  for (const product of storedProducts) {
    const known = found.get(product[key]);
    const isBetter = !known || (product.merchant_id === merchantId && known.merchant_id !== merchantId);
    if (isBetter && String(product.isTotalDelete) !== '1') found.set(product[key], product);
  }
  return ids.flatMap((id) => found.get(id) ?? []);
};
