import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ServerProduct } from '@/contract/records/product';
import type { PromotionRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { toJSONStringify } from '@/core/values/json';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice, updateProductCart } from '@/goods/state/myCartSlice';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { storeProducts } from '@/goods/state/products/storeProducts';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { sevenAmSlice, updateSevenAmPromos } from '@/goods/state/sevenAmSlice';
import { superDealsSlice } from '@/goods/state/superDealsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { keepPromotions } from './keepPromotions';
import { loadPromotions } from './loadPromotions';
import { dispatchVouchers } from './useAsyncDispatchVouchers';

jest.mock('./coupons/loadCoupons', () => ({ loadCoupons: async () => {} }));
jest.mock('./loadPromotions', () => ({ loadPromotions: jest.fn() }));

const start = Date.parse('2026-12-24T02:00:00Z');
const promotion = (id: string, value: number, from: string, until: string): PromotionRecord => ({
  id,
  rules: toJSONStringify([{ rule_type: 'product', id: ['family'] }]),
  promo_type: 'DISCOUNT',
  rebate_type: 'PERCENTAGE',
  rebate_value: value,
  status: 'ACTIVE',
  is_deleted: '0',
  display_start_time: `2026-12-24 ${from}`,
  display_end_time: `2026-12-24 ${until}`,
});
const sold: ServerProduct = {
  id: '1',
  mother_product_id: 'family',
  merchant_id: '7',
  price: 100,
  is_available: true,
  meta: '{"brand_id":"b"}',
};

let stop: () => void;
beforeEach(() => {
  jest.useFakeTimers({ now: start });
  connectSlices(productsSlice, superDealsSlice, suggestionProductBlockSlice, vouchersSlice, myCartSlice, sevenAmSlice);
  const products = getAssortedProducts({ collection: [sold] });
  dispatch(productsReducers({ products }));
  dispatch(updateProductCart(processAddToCartData({ products: products.map((one) => ({ ...one, quantity: 3 })) })));
  stop = keepPromotions();
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

const prices = () => ({
  list: read(productsSlice.selectors.products)[0]?.modifiedPrice,
  deals: read(superDealsSlice.selectors.superDeals).length,
  cart: read(myCartSlice.selectors.objProductList)['1']?.amount,
});

test('prices in lists, deals and the cart change when a promotion arrives, begins or ends', () => {
  expect(prices()).toEqual({ list: 100, deals: 0, cart: 300 });
  const running = promotion('1', 10, '00:00:00', '06:00:00');
  dispatchVouchers({ promotions: [running, promotion('2', 25, '03:00:00', '04:00:00')] });
  expect(prices()).toEqual({ list: 90, deals: 1, cart: 270 });
  jest.advanceTimersByTime(3_600_000);
  expect(prices()).toEqual({ list: 75, deals: 1, cart: 225 });
  jest.advanceTimersByTime(3_600_001);
  expect(prices()).toEqual({ list: 90, deals: 1, cart: 270 });
  dispatchVouchers({ promotions: [] });
  expect(prices()).toEqual({ list: 100, deals: 0, cart: 300 });
});

test('a product that is added from an old screen gets its current price', () => {
  const [old] = read(productsSlice.selectors.products);
  dispatchVouchers({ promotions: [promotion('1', 10, '00:00:00', '06:00:00')] });
  dispatch(updateProductCart(processAddToCartData({ products: [{ ...old!, quantity: 5 }] })));
  expect(prices().cart).toBe(450);
});

test('a product that has just loaded is among the deals at once, with its new price', () => {
  dispatchVouchers({ promotions: [promotion('1', 10, '00:00:00', '06:00:00')] });
  const load = (id: string, price: number) =>
    storeProducts(getAssortedProducts({ collection: [{ ...sold, id, price }] }));
  load('2', 50);
  load('1', 70);
  expect(read(superDealsSlice.selectors.superDeals).map(({ id, price }) => [id, price])).toEqual([
    ['1', 70],
    ['2', 50],
  ]);
});

test('a met cart rule lowers prices only where the maker delivers, and nothing is stored without a change', () => {
  const rule = { promotion_id: '9', voucherAppliedStatus: 2, promo_type: 'DISCOUNT', rebate_type: 'PERCENTAGE' };
  const rules = [{ ...rule, rebate_value: 5, reward_metric: 'brand', applicable_ids: 'b' }];
  dispatchVouchers({ promotions: [] });
  keyValueStore.set(storageKeys.CRP_VOUCHERS_COMPLETION_STATUS, toJSONStringify(rules));
  DataContext.update({ merchants: [{ id: '7' }] });
  const discount = () => read(productsSlice.selectors.products)[0]?.discountFromCRP;
  expect(discount()).toBe(0);
  DataContext.update({ merchants: [{ id: '7', fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE }] });
  expect(discount()).toBe(5);
  const [products, cart] = [read(productsSlice.selectors.products), read(myCartSlice.selectors.objProductList)];
  dispatchVouchers({ promotions: [] });
  expect(read(productsSlice.selectors.products)).toBe(products);
  expect(read(myCartSlice.selectors.objProductList)).toBe(cart);
});

test('many prices are updated in portions, and products that are added in the meantime get the right price', () => {
  const many = Array.from({ length: 300 }, (_, index) => ({ ...sold, id: `${index + 1}` }));
  dispatch(productsReducers({ products: getAssortedProducts({ collection: many }) }));
  const listed = () => new Set(read(productsSlice.selectors.products).map(({ modifiedPrice }) => modifiedPrice));
  // The app updates prices for a few milliseconds, and then pauses. Here, the clock moves by a millisecond each time
  // the app reads it. So the app pauses several times during the update.
  let now = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => now++);
  dispatchVouchers({ promotions: [promotion('1', 10, '00:00:00', '06:00:00')] });
  expect([prices().cart, ...listed()]).toEqual([270, 100]);
  jest.advanceTimersToNextTimer();
  dispatch(
    productsReducers({ products: [...read(productsSlice.selectors.products), { ...many[0]!, id: 'new' } as never] }),
  );
  dispatchVouchers({ promotions: [promotion('1', 20, '00:00:00', '06:00:00')] });
  expect([prices().cart, ...listed()]).toEqual([240, 100, undefined]);
  jest.advanceTimersByTime(1000);
  expect([...listed()]).toEqual([80]);
});

test('the early-morning deals are loaded when they begin, whatever screen is open', async () => {
  const announced = { id: '7', display_start_time: '2026-12-24 23:00:00', display_end_time: '2026-12-25 01:00:00' };
  dispatch(updateSevenAmPromos({ upcomingSevenAmPromos: [announced] }));
  dispatchVouchers({ promotions: [] });
  await jest.advanceTimersByTimeAsync(20 * 3_600_000);
  expect(loadPromotions).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(loadPromotions).toHaveBeenCalledTimes(1);
});
