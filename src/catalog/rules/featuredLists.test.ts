/*
 * Groups featured lists by supplier and checks which products each supplier then shows, and in
 * what order.
 */
import type { ProductRecord } from '@/contract/records/product';
import { getGroupedFeaturedProductsList, getMerchantFeaturedList } from './featuredLists';

const product = (id: string, fields: Partial<ProductRecord> = {}): ProductRecord => ({ id, ...fields });
const list = (id: string, merchant_id: string, ids: string[], products: ProductRecord[]) => ({
  id,
  merchant_id,
  products,
  items: ids.map((product_id) => ({ product_id })),
});

test('a supplier shows the products of its first list that are in stock, in the order of the list', () => {
  // Supplier 1 has lists a and c. Only a may count, so oil must not appear.
  const grouped = getGroupedFeaturedProductsList([
    list(
      'a',
      '1',
      ['rice', 'gone', 'unknown', 'soap'],
      [product('soap'), product('rice'), product('gone', { isTotalOutOfStock: true })],
    ),
    list('b', '2', ['milk'], [product('milk')]),
    list('c', '1', ['oil'], [product('oil')]),
  ]);
  const shown = (id: string) => getMerchantFeaturedList(grouped, { id }).map((found) => found.id);
  // Rice precedes soap as in the items, although the products come the other way round; "gone" is
  // out of stock and "unknown" has no product.
  expect(shown('1')).toEqual(['rice', 'soap']);
  expect(shown('2')).toEqual(['milk']);
  expect(shown('3')).toEqual([]);
});
