import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { keyValueStore } from '@/core/keyValueStore';
import { arrangeSearchProducts } from './arrangeSearchProducts';
import { type BrandSuggestion, getValidSuggestions, processSearchSuggestions } from './suggestions';

const product = (id: string, price: number, isTotalOutOfStock = false, is_sponsored = false): ProductRecord => ({
  id,
  price,
  isTotalOutOfStock,
  is_sponsored,
});
const products = [
  product('A', 1, true),
  product('B', 9),
  product('C', 8, false, true),
  product('D', 2, true, true),
  product('E', 3),
];

test.each([
  ['recommended_tab', true, 'C B E OOS A'],
  ['lowest_price_tab', true, 'C E B OOS A'],
  ['recommended_tab', false, 'C B E A'],
  ['', true, 'C OOS A B E'],
])('results in the tab "%s", with a heading above products out of stock: %s', (tab, isSetApart, expected) => {
  keyValueStore.set(featureFlagKeys.IS_OOS_ALL_ENABLED, isSetApart);
  const rows = arrangeSearchProducts({ products, tab });
  expect(rows.map(({ id }) => id).join(' ')).toBe(expected);
});

test('suggested brands have a title, and brands that pay come first', () => {
  const names = (suggestions: BrandSuggestion[]) =>
    getValidSuggestions(suggestions).map((row) => ('label' in row ? row.type : row.name));
  const paid = { id: '2', name: 'Paid', is_sponsored: true };
  expect(names([{ id: '1', name: 'Plain' }, paid, { id: '3' }])).toEqual(['header', 'Paid', 'Plain']);
  expect(names([{ name: 'Without id' }])).toEqual([]);
});

test("the name of a brand's advertisement never replaces the name of the brand", () => {
  const [told, unreadable] = processSearchSuggestions([
    { id: '1', name: 'Brand', meta: '{"id":"ad","name":"slug","rank":3}' },
    { id: '2', name: 'Other', meta: '{' },
  ]);
  expect(told).toMatchObject({
    id: '1',
    name: 'Brand',
    rank: 3,
    sponsored_search_id: 'ad',
    sponsored_search_slug: 'slug',
  });
  expect(unreadable).toMatchObject({ sponsored_search_id: '', sponsored_search_slug: '' });
});
