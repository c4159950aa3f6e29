import { links as cart } from '@/cart/links';
import { links as catalog } from '@/catalog/links';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { PromoType, RuleType } from '@/contract/promotions';
import type { CartProductEntry } from '@/contract/records/cart';
import type { CategoryRecord } from '@/contract/records/category';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { activeMerchantSlice, updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { productCategories, productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { storeProducts } from '@/goods/state/products/storeProducts';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { links as home } from '@/home/links';
import { changeCustomList, customListSlice } from '@/marketing/state/customListSlice';
import { canOpenLink } from '@/platform/links/openLink';
import { showToast } from '@/platform/messages/toast';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';

jest.mock('@/core/navigation', () => ({ navigate: jest.fn(), markPlace: () => (goOn: () => void) => goOn() }));
jest.mock('@/platform/links/openLink', () => ({ canOpenLink: jest.fn(async () => false), openLink: jest.fn() }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const slices = [
  activeMerchantSlice,
  customListSlice,
  myCartSlice,
  productCategoriesSlice,
  productsSlice,
  recommendationsSlice,
  vouchersSlice,
];

const merchants = [
  { id: '1', name: 'Own', is_default: true },
  { id: '2', name: 'Other', user_link: 'https://other.example' },
  { id: '3' },
];
const categories = merchants.flatMap(({ id }): CategoryRecord[] => [
  { id: `${id}0`, namespace: 'mega_category', merchant_id: id },
  { id: `${id}1`, name: `First of ${id}`, namespace: 'category', merchant_id: id, related_tags: [`${id}0`] },
]);

beforeEach(() => {
  jest.clearAllMocks();
  keyValueStore.clearAll();
  connectSlices(...slices);
  DataContext.update({ merchants, isMerchantsLoading: false });
  dispatch(productCategories({ categories }));
});

/** The route that the last link has opened, and the parameters of the innermost route. */
const opened = () => {
  const [route, params] = (jest.mocked(navigate).mock.lastCall ?? []) as [
    string?,
    { screen?: string; params?: object }?,
  ];
  return params?.screen ? { route: params.screen, ...params.params } : { route, ...params };
};

describe('a category', () => {
  test('opens if it is known, and otherwise the shelf looks for it at the supplier whose shop was open', () => {
    catalog.navigateToCategoryId({ id: '12', merchant_id: '3' });
    expect(opened()).toMatchObject({ route: 'ProductShelfUI', option: '', categoryId: '12', merchantId: '3' });
    catalog.navigateToCategoryId({ id: '11', subcat_id: '5' });
    expect(opened()).toMatchObject({
      route: 'ProductShelfUI',
      option: 'First of 1',
      categoryId: '11',
      subCategoryId: '5',
    });
    catalog.sku({ category_id: '12' });
    expect(opened()).toMatchObject({ route: 'ProductShelfUI', option: '', categoryId: '12' });
    dispatch(productCategories({ categories: [] }));
    catalog.navigateToCategoryId({ id: '13' });
    expect(opened()).toMatchObject({ route: 'ProductShelfUI', categoryId: '13' });
  });

  test.each([
    ['that the link names', { merchant_id: '3' }, '3'],
    ['that is the maker itself, for a link from outside', {}, '1'],
    ['that the owner is with, for a link in the app', { isInApp: true }, '2'],
  ])('without an id opens the first category of the supplier %s', (_, link, merchant) => {
    dispatch(updateActiveMerchant(merchants[1]!));
    catalog.navigateToCategoryId(link);
    expect(opened()).toMatchObject({ route: 'ProductShelfUI', option: `First of ${merchant}` });
    expect(read(activeMerchantSlice.selectors.merchant).id).toBe(merchant);
  });
});

test('a link that starts the app waits for the suppliers', () => {
  DataContext.update({ merchants: [], isMerchantsLoading: true });
  catalog.navigateByMerchantId({ id: '3' });
  expect(opened()).toEqual({});
  DataContext.update({ merchants, isMerchantsLoading: false });
  DataContext.update({ merchants: [...merchants] });
  expect(opened()).toMatchObject({ route: 'ProductCatalog', activeMerchant: { id: '3' } });
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('if nothing can open the page of a supplier, the owner is told and stays in the app', async () => {
  await catalog.navigateToProductCategories({ merchant_id: '2' });
  expect(canOpenLink).toHaveBeenCalledWith('https://other.example');
  expect(showToast).toHaveBeenCalledWith('Unable to open Other', expect.anything());
  expect(opened()).toEqual({});
});

describe('adding to the cart', () => {
  const product: ProductRecord = {
    id: '7',
    mother_product_id: '70',
    merchant_id: '2',
    price: 10,
    discountRate: 5,
    max_qty: 5,
    is_available: 1,
    isHide: '0',
    IsAvailableFromHidePromo: 1,
  };
  const quantity = () => read(myCartSlice.selectors.objProductList)['7']?.quantity;
  const follow = async (fields: Partial<ProductRecord> = {}, merchant_id = '2') => {
    fakeBackEnd(() => ({ body: { data: { response: { collection: [] } } } }));
    storeProducts([{ ...product, ...fields }]);
    cart.navigateAddToCart({ id: '70', merchant_id });
    await whenNoRequestRuns();
  };

  test('puts one unit in, at its price', async () => {
    await follow();
    expect(read(myCartSlice.selectors.objProductList)['7']).toMatchObject({
      quantity: 1,
      amount: 9.5,
      merchant_id: '2',
    });
    expect(showToast).toHaveBeenCalledWith('Product Added To Cart', expect.anything());
  });

  test('leaves what is there already as it is', async () => {
    dispatch(addToCart({ 7: { quantity: 5, productInfo: product } as CartProductEntry }));
    await follow();
    expect(quantity()).toBe(5);
  });

  test.each([
    ['hidden', { isHide: '1' }, '2'],
    ['sold out', { is_available: 0 }, '2'],
    ['not to be ordered', { max_qty: 0 }, '2'],
    ['no product of that supplier', {}, '3'],
  ] as const)('passes over what is %s', async (_, fields, merchantId) => {
    await follow(fields, merchantId);
    expect(quantity()).toBeUndefined();
    expect(showToast).not.toHaveBeenCalled();
  });
});

test('a list that the phone knows opens as a shelf in stores that order', () => {
  dispatch(changeCustomList({ customList: [{ id: '31', title: 'Almusal', ids: [{ id: '5' }] }] }));
  home.navigateToCustomList({ id: '31' });
  expect(opened()).toMatchObject({ route: 'ProductCatalog', id: '31', isDeeplink: true });
  keyValueStore.set(featureFlagKeys.VUDARUR_ORDERING_FLOW, true);
  home.navigateToCustomList({ id: '31' });
  expect(opened()).toMatchObject({
    route: 'ProductShelfUI',
    option: 'Almusal',
    customListData: { ids: [{ id: '5' }] },
  });
});

test('a flash sale opens with its promotions and its end, the early-morning deals first', () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T23:30:00Z') });
  const promo = (promotion_id: string, display_end_time: string): VoucherRecord => ({
    id: promotion_id,
    promotion_id,
    rule_type: RuleType.PRODUCT,
    promo_type: PromoType.DISCOUNT,
    display_start_time: '2026-03-01 23:00:00',
    display_end_time,
  });
  const [noon, morning, month] = [
    promo('7', '2026-03-02 04:00:00'),
    promo('9', '2026-03-02 01:00:00'),
    promo('8', '2026-04-01 05:00:00'),
  ];
  const products = [noon, noon, morning, month].map((promoData, index) => ({
    id: `${index}`,
    is_single: 1 as const,
    promoData,
  }));
  dispatch(productsReducers({ products }));
  dispatch(updateVouchersState({ skuAndTocVouchers: [noon, morning, month] }));

  home.navigateToFlashSale({ isInApp: true });
  expect(opened()).toMatchObject({ otherScreenParams: { promo_id: '9,7' }, end_time: '2026-03-02 01:00:00' });
  home.navigateToFlashSale({});
  expect(opened()).toMatchObject({ otherScreenParams: { promo_id: '' }, end_time: undefined });
  jest.useRealTimers();
});
