import type { CategoryRecord } from '@/contract/records/category';
import type { ProductRecord } from '@/contract/records/product';
import { envConfig } from '@/core/settings/envConfig';
import { findLinkedShelf } from './linkedShelf';
import { toEntries, withOutOfStockLast } from './shelfEntries';
import { getShelfTiles } from './shelfTiles';

const maker = envConfig.ZT_DEFAULT_MERCHANT_ID;
const tag = (id: string, merchant_id: string, namespace: CategoryRecord['namespace'], ...related_tags: string[]) => ({
  id,
  merchant_id,
  namespace,
  related_tags,
});
const categories = [
  tag('food', maker, 'mega_category'),
  tag('rice', maker, 'category', 'food'),
  tag('drinks', '4', 'mega_category'),
  tag('water', '4', 'category', 'drinks'),
  tag('juice', '4', 'category', 'drinks'),
];
const merchants = [{ id: maker }, { id: '4' }, { id: '5' }];

test.each([
  ['a category', { categoryId: 'juice' }, '4', 'juice'],
  ['a supplier', { merchantId: '4' }, '4', 'water'],
  ['a category that no longer exists, with its supplier', { merchantId: '4', categoryId: 'x' }, '4', 'water'],
  ['an unknown category', { categoryId: 'x' }, maker, 'rice'],
  ['an unknown supplier', { merchantId: '9' }, maker, 'rice'],
  ['a supplier without categories', { merchantId: '5' }, '5', undefined],
])('a link to %s', (_, link, merchant, category) => {
  const found = findLinkedShelf(link, { merchants, categories, recommendations: [] });
  expect([found.merchant?.id, found.category?.id]).toEqual([merchant, category]);
});

test("if the store can't order from the app's maker, a link without a supplier opens another one", () => {
  const others = merchants.filter(({ id }) => id !== maker);
  expect(findLinkedShelf({}, { merchants: others, categories, recommendations: [] }).category?.id).toBe('water');
});

test('up to six lists of the supplier come before its categories, and each id is there only once', () => {
  const customLists = ['rice', 'b', 'c', 'd', 'e', 'f', 'g'].map((id) => ({ id, title: id, merchant_id: maker }));
  const shelf = { storedCategories: categories, recommendations: [], merchantId: maker, isSimplified: false };
  const ids = (more = {}) =>
    getShelfTiles({ ...shelf, customLists: [{ id: 'other', merchant_id: '4' }, ...customLists], ...more })
      .map(({ id }) => id)
      .join(' ');
  expect(ids()).toBe('rice b c d e f');
  expect(ids({ isSimplified: true })).toBe('rice');
});

test('products that are out of stock are below their heading, even when more pages load', () => {
  const entries = toEntries(['a', 'B', 'c', 'D'].map((id): ProductRecord => ({ id, isTotalOutOfStock: id < 'a' })));
  expect(withOutOfStockLast(entries).map(({ id }) => id)).toEqual(['/a', '/c', 'OOS_HEADER', '/B', '/D']);
  expect(withOutOfStockLast(entries.slice(0, 1))).toHaveLength(1);
});
