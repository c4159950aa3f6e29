import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getFlashSaleProducts, getFlashSaleTimerEndTime } from './flashSales';

// 7:30 in the morning in the stores' time zone
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-23T23:30:00Z') }));
afterEach(() => jest.useRealTimers());

const sale = (promotion_id: string, from: string, until: string): VoucherRecord => ({
  id: promotion_id,
  promotion_id,
  rule_type: 'product',
  promo_type: 'DISCOUNT',
  rebate_value: 10,
  display_start_time: `2026-12-${from}:00`,
  display_end_time: `2026-12-${until}:00`,
});
const morning = sale('morning', '23 23:00', '24 01:00');
const short = sale('short', '23 20:00', '24 12:00');
const sales = [short, sale('over', '23 20:00', '23 23:00'), morning, sale('long', '20 00:00', '30 00:00')];

const product = (id: string, promo?: VoucherRecord, more: Partial<ProductRecord> = {}) =>
  ({ id, is_single: 1, promoData: promo, ...more }) as ProductRecord;
const products = [
  product('short', short),
  product('long', sales[3]),
  product('over', sales[1]),
  product('sold out', morning, { isTotalOutOfStock: true }),
  product('in a case', undefined, { wholesaleItems: [product('case', short)] }),
  product('morning', morning),
  product('also paid back', { promotion_id: 'coins' } as VoucherRecord, { potentialDiscountPromo: morning }),
];

test.each([
  [0, ['morning', 'also paid back', 'short', 'in a case']],
  [3, ['morning', 'also paid back', 'short']],
  [1, ['morning']],
])('a list of flash sales, with at most %d products, starts with the early-morning deals', (limit, expected) => {
  const listed = getFlashSaleProducts(sales, products, limit).map(({ id }) => id);
  expect(listed).toEqual(expected);
});

test('the countdown ends with the early-morning deals, or with the sale that ends first', () => {
  const listed = getFlashSaleProducts(sales, products);
  expect(getFlashSaleTimerEndTime(listed, true)).toBe(morning.display_end_time);
  expect(getFlashSaleTimerEndTime(listed.slice(2))).toBe(short.display_end_time);
  expect(getFlashSaleTimerEndTime([], true)).toBe('');
});
