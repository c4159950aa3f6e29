import type { ProductRecord } from '@/contract/records/product';
import type { RecommendationRecord } from '@/contract/records/recommendation';
import { isRecommendedMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { getRecommendationByScreen } from './blocks';
import { getRecommendedMerchants } from './categories';
import { getCartBonusRecoProducts, getRecommendedProducts } from './products';
import { getSponsoredSearch } from './rows';

const product = (id: string, more: Partial<ProductRecord> = {}): ProductRecord => ({
  id,
  product_template_id: `t${id}`,
  merchant_id: '1',
  isTotalOutOfStock: false,
  isHide: '0',
  max_qty: 5,
  is_available: 1,
  IsAvailableFromHidePromo: 1,
  is_disabled: 0,
  is_preloaded: 0,
  ...more,
});
const inCart = (...products: ProductRecord[]) =>
  Object.fromEntries(products.map((productInfo) => [productInfo.id, { productInfo, quantity: 1, amount: 1 }])) as never;
const row = (recommendation_value: string, more: Partial<RecommendationRecord> = {}): RecommendationRecord => ({
  id: recommendation_value,
  recommendation_value,
  recommendation_attribute: 'product',
  is_deleted: 0,
  target_attribute: 'screen_name',
  target_value: 'Home',
  updated_at: '2027-01-02 00:00:00',
  featuredCategoriesImages: [],
  merchant_id: '1',
  recommendation_merchant: '1',
  ...more,
});
const ids = (products: readonly { id: string }[]) => products.map(({ id }) => id).join('');

const storedProducts = [
  product('x', { product_template_id: 'ta', merchant_id: '2' }),
  ...[...'abc'].map((id) => product(id)),
  product('d', { isTotalOutOfStock: true }),
];

test('a screen shows the newest row in its order, without products that are sold out or in the cart', () => {
  const recommendations = [
    row("'tb'", { updated_at: '2027-01-01 00:00:00' }),
    row("'tc','td','ta','tb','tz'"),
    row("'ta'", { updated_at: '2027-01-03 00:00:00', is_deleted: 1 }),
  ];
  const show = (cart: object, options = {}) =>
    getRecommendationByScreen({
      screenName: 'Home',
      recommendations,
      storedProducts,
      objProductList: cart as never,
      ...options,
    }).products;
  expect(ids(show({}))).toBe('cab');
  const ofAnother = [row("'ta'", { recommendation_merchant: '2' })];
  expect(ids(show({}, { recommendations: ofAnother }))).toBe('x');
  expect(ids(show(inCart(product('c')), { limit: 1, addViewMore: true }))).toBe('aview_more_recommendations');
  expect(show(inCart(...storedProducts), { addViewMore: true })).toEqual([]);
});

test('a recommended pack stands for all products that are sold in it, if possible from the supplier of the row', () => {
  const soldIn = (id: string, merchant_id = '1') =>
    product(id, { merchant_id, wholesaleItems: [product('pack', { product_template_id: 'tpack' })] });
  const show = (products: ProductRecord[]) =>
    ids(
      getRecommendationByScreen({
        screenName: 'Home',
        recommendations: [row("'tb','tpack','ta'")],
        objProductList: {},
        storedProducts: products,
      }).products,
    );
  expect(show([soldIn('a'), product('b'), soldIn('c'), soldIn('d', '2')])).toBe('bac');
  expect(show([soldIn('d', '2'), product('b')])).toBe('bd');
  expect(show([soldIn('d', '2'), product('pack', { product_template_id: 'tpack' })])).toBe('pack');
});

test('only products that the supplier can deliver are recommended, and nine at most', () => {
  const many = [...'abcdefghijkl'].map((id) => product(id));
  const recommend = (products: ProductRecord[]) =>
    ids(
      getRecommendedProducts({
        storedProducts: products,
        merchantId: '1',
        recommendedIds: [...many].reverse().map(({ product_template_id }) => String(product_template_id)),
      }),
    );
  expect(recommend(many)).toBe('lkjihgfed');
  expect(
    recommend([
      product('a', { isHide: undefined }),
      product('b', { merchant_id: '2' }),
      product('c', { is_preloaded: 1 }),
      product('d', { max_qty: undefined }),
      product('e', { isTotalOutOfStock: undefined }),
      product('f'),
    ]),
  ).toBe('f');
});

test('the cart bonus offers a product only if none of its packs is in the cart', () => {
  const products = [product('a', { wholesale_items: ['pack'] }), product('b'), product('c')];
  const offer = (cart: never) =>
    ids(getCartBonusRecoProducts({ products, objProductList: cart, isBuyLandingPage: true }).products);
  expect(offer(inCart(product('pack'), product('other', { product_template_id: 'tb' })))).toBe(
    'cview_more_recommendations',
  );
  expect(offer(inCart(...products))).toBe('');
});

test('a recommended supplier is told from a category that has the same id as its supplier', () => {
  const rows = [row("'1'", { recommendation_attribute: 'merchant', target_attribute: 'mega_category' })];
  expect(getRecommendedMerchants(rows, [{ id: '1' }]).map((tile) => isRecommendedMerchant(tile))).toEqual([true]);
  expect(isRecommendedMerchant({ id: '1', merchant_id: '1', namespace: 'category' })).toBe(false);
});

test('the row of suppliers that pay for search results counts even if it is deleted', () => {
  const sponsored = {
    recommendation_attribute: 'merchant',
    target_value: 'SearchBrandCategoryActivity',
    is_deleted: 1,
  };
  expect(getSponsoredSearch([row("'a'"), row("'2','4'", sponsored)])?.id).toBe("'2','4'");
});
