import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { isOutOfStock } from '@/goods/rules/products/stock';

/** What a supplier puts forward, by its own choice. */
export interface FeaturedList<Product = ProductRecord> {
  id: string;
  merchant_id: string;
  items: readonly { product_id: string }[];
  products: readonly Product[];
}

/** By the id of the supplier, of whom the first list counts. */
type GroupedFeaturedLists = Readonly<Record<string, FeaturedList>>;

export const getGroupedFeaturedProductsList = (lists: readonly FeaturedList[] = []): GroupedFeaturedLists =>
  Object.fromEntries([...lists].reverse().map((list) => [list.merchant_id, list]));

/** What can be had of a supplier's list, in the list's order. */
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
