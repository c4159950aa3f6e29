import { RuleType, VOUCHER_STATUS } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { isTOCCEligible, parseTOCTimerDuration } from './checkoutVouchers';
import { getPromotionTimers } from './promotionTimers';

const hour = 60 * 60_000;
const now = Date.UTC(2027, 0, 5);

beforeEach(() => {
  keyValueStore.clearAll();
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['1:30', 1.5 * hour],
  ['24:00', 24 * hour],
  ['1h:30m', 1.5 * hour],
  ['2', 0],
  ['1:60', 0],
  ['-1:30', 0],
  ['', 0],
  [90, 0],
])('a countdown of %s', (duration, length) => {
  const { startTime, endTime } = parseTOCTimerDuration(duration);
  expect(endTime - startTime).toBe(length);
});

const voucher: VoucherRecord = {
  id: 'v',
  promotion_id: '9',
  rule_type: RuleType.TOTAL_ORDER_CART_CHECKOUT,
  merchant_id: '1',
  target_value: '500',
  status: VOUCHER_STATUS.ACTIVE,
  is_deleted: '0',
  cart_age: 3,
};
const cart = { merchantId: '1', total: 500, age: 3 };
const offered = (fields: Partial<VoucherRecord> = {}, more = {}) =>
  isTOCCEligible({ ...voucher, ...fields }, { ...cart, ...more }, getPromotionTimers());

test.each<[string, boolean, Partial<VoucherRecord>, Partial<typeof cart>]>([
  ['a cart that earns it', true, {}, {}],
  ['another supplier', false, {}, { merchantId: '2' }],
  ['too little', false, {}, { total: 499 }],
  ['too young a cart', false, {}, { age: 2 }],
  ['a cart, if the voucher is of another kind', false, { rule_type: RuleType.TOTAL_ORDER_CART }, {}],
  ['a time that is over', false, { display_end_time: '2027-01-04 00:00:00' }, {}],
  ['a countdown without a length', false, { fmcg_meta: { with_timer: true } }, {}],
])('a voucher is offered for %s: %s', (_, isOffered, fields, more) => {
  expect(Boolean(offered(fields, more))).toBe(isOffered);
});

test('the countdown of a voucher starts only once', () => {
  const timed = { fmcg_meta: { with_timer: true, timer_duration: '1:00' } };
  const promoTimer = { duration: '1:00', startTime: now, endTime: now + hour };
  expect(offered(timed)).toMatchObject({ promoTimer });
  jest.setSystemTime(now + hour);
  expect(offered(timed)).toMatchObject({ promoTimer });
  jest.setSystemTime(now + hour + 1);
  expect(offered(timed)).toBeNull();
  expect(getPromotionTimers()).toEqual({ 9: promoTimer });
});
