import type { ProductRecord } from '@/contract/records/product';
import { envConfig } from '@/core/settings/envConfig';

type Key = 'id' | 'product_template_id' | 'mother_product_id';
type Products = readonly ProductRecord[];

/**
 * Puts the products of one supplier first, because several suppliers sell the same products. The default supplier is
 * the app's maker.
 */
export const inOrderOfSuppliers = (products: Products, merchantId?: string) => {
  const isFirst = ({ merchant_id }: ProductRecord) =>
    String(merchant_id) === (merchantId || envConfig.ZT_DEFAULT_MERCHANT_ID);
  return [...products.filter(isFirst), ...products.filter((product) => !isFirst(product))];
};

/**
 * The stored products with these ids, in the same order. If several suppliers sell a product, it is returned only once.
 * Products that aren't sold any more are left out.
 */
export const findStored = (storedProducts: Products, ids: readonly string[], key: Key, merchantId?: string) => {
  const found = new Map<string | undefined, ProductRecord>();
  for (const product of inOrderOfSuppliers(storedProducts, merchantId)) {
    if (!found.has(product[key]) && String(product.isTotalDelete) !== '1') found.set(product[key], product);
  }
  return ids.flatMap((id) => found.get(id) ?? []);
};
