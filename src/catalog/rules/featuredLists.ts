import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { isOutOfStock } from '@/goods/rules/products/stock';

/** The products that a supplier has chosen to feature. */
export interface FeaturedList<Product = ProductRecord> {
  id: string;
  merchant_id: string;
  items: readonly { product_id: string }[];
  products: readonly Product[];
}

/** The keys are supplier ids. If a supplier has several lists, only the first one is included. */
type GroupedFeaturedLists = Readonly<Record<string, FeaturedList>>;

export const getGroupedFeaturedProductsList = (lists: readonly FeaturedList[] = []): GroupedFeaturedLists =>
  Object.fromEntries([...lists].reverse().map((list) => [list.merchant_id, list]));

/** The products of a supplier's list that are in stock, in the order of the list. */
export const getMerchantFeaturedList = (
  groupedFeaturedLists: GroupedFeaturedLists,
  { id }: Pick<MerchantRecord, 'id'>,
): ProductRecord[] => {
  const { items = [], products = [] } = groupedFeaturedLists[id] ?? {};
  return items.flatMap(({ product_id }) => {
    const product = products.find(({ id }) => id === product_id);
    return product && !isOutOfStock(product) ? [product] : [];
  });
};
