import { getFeaturedCategoriesReco } from '@/catalog/rules/recommendations/categories';
import type { CategoryRecord } from '@/contract/records/category';
import type { RecommendationRecord } from '@/contract/records/recommendation';
import { envConfig } from '@/core/settings/envConfig';
import { getAllCategories, getCategorySections, getShelfUIMerchantCategories } from './categoryLists';

const tag = (id: string, namespace: CategoryRecord['namespace'], ...related_tags: string[]): CategoryRecord => ({
  id,
  namespace,
  related_tags,
  merchant_id: id[0],
  category_box_color: 'red',
});
/** The first letter of an id is the supplier. */
const storedCategories = [
  tag('a-empty', 'mega_category'),
  tag('a-food', 'mega_category'),
  tag('a-drinks', 'mega_category'),
  tag('a-sub', 'sub_category', 'a-rice'),
  tag('a-rice', 'category', 'a-food'),
  tag('a-milk', 'category', 'a-drinks', 'a-food'),
  tag('a-soap', 'category', 'a-drinks'),
  tag('b-food', 'mega_category'),
  tag('b-eggs', 'category', 'b-food'),
];
const row = (fields: Partial<RecommendationRecord>): RecommendationRecord => ({
  id: 'row',
  recommendation_attribute: 'category',
  recommendation_value: "'a-soap','b-eggs','a-milk'",
  target_attribute: 'screen_name',
  target_value: 'BuyLandingPage',
  is_deleted: 0,
  featuredCategoriesImages: ['soap.png', 'eggs.png', 'milk.png'],
  merchant_id: 'a',
  ...fields,
});
const merchants = [{ id: 'a' }, { id: 'b', substitute_name: 'Bea', substitute_image: 'bea.png' }];
const catalog = { storedCategories, recommendations: [], merchants, merchantId: 'a' };
const ids = (list: readonly { id: string }[]) => list.map(({ id }) => id).join(' ');

afterEach(() => jest.restoreAllMocks());

test('sections without a category are left out, and the featured section comes first', () => {
  const { sections, tiles } = getCategorySections(catalog);
  expect(ids(sections)).toBe('featured-mega-category a-food a-drinks');
  expect(ids(tiles)).toBe('a-rice a-milk a-soap');
  expect(getCategorySections({ ...catalog, merchantId: 'c' })).toEqual({ sections: [], tiles: [] });
  expect(getCategorySections({ ...catalog, merchantId: undefined }).tiles).toEqual([]);
  expect(ids(getCategorySections({ ...catalog, isOfAllMerchants: true }).sections)).toMatch(/a-drinks b-food$/);
  jest.replaceProperty(envConfig, 'HIDE_WALLETS', true as never);
  expect(ids(getCategorySections({ ...catalog, isOfAllMerchants: true }).sections)).toBe('a-food a-drinks');
});

test('a recommended supplier stands among the categories, if the store can order there', () => {
  const recommend = { recommendation_attribute: 'merchant', target_attribute: 'mega_category', target_value: 'a-food' };
  const recommendations = [row({ ...recommend, recommendation_value: "'b','unknown'" })];
  expect(getCategorySections({ ...catalog, recommendations }).tiles.slice(3)).toEqual([
    expect.objectContaining({
      id: 'b',
      merchant_id: 'b',
      name: 'Bea',
      image: 'bea.png',
      namespace: 'category',
      related_tags: ['a-food'],
      category_box_color: 'red',
    }),
  ]);
});

test("recommended categories keep their special pictures, and come first in the supplier's shelf", () => {
  const recommendations = [row({})];
  const featured = { screenName: 'BuyLandingPage', merchantId: 'a', recommendations, storedCategories };
  expect(getFeaturedCategoriesReco(featured)).toMatchObject({
    categoryIds: ['a-soap', 'a-milk'],
    items: [{ featuredImage: 'soap.png' }, { featuredImage: 'milk.png', recommendation_id: 'row' }],
  });
  expect(ids(getShelfUIMerchantCategories({ storedCategories, merchantID: 'a', recommendations }))).toBe(
    'a-soap a-milk a-rice',
  );
  expect(ids(getShelfUIMerchantCategories({ storedCategories, merchantID: 'a' }))).toBe('a-rice a-milk a-soap');
});

test.each([
  [{}, 'a-rice a-milk a-soap b-eggs'],
  [{ merchantId: 'a', limit: 3, showViewMore: true }, 'a-rice a-milk a-soap'],
  [{ limit: 3 }, 'a-rice a-milk a-soap'],
  [{ limit: 3, showViewMore: true }, 'a-rice a-milk view_more_categories'],
])('a grid by %j', (options, expected) => {
  expect(ids(getAllCategories({ storedCategories, ...options }))).toBe(expected);
});
