import type { CouponRecord } from '@/contract/records/coupon';
import { isTOCCheckoutVoucher } from '@/goods/rules/deals/kinds';
import { vouchersOf } from '@/goods/rules/deals/processing/processVouchers';
import { getCouponReward, withCoupon } from './couponEffects';
import { getCoupons, storeCoupons } from './couponStore';
import { combinePromoProductIDandMerchant, separatePromoProductIDs } from './productIds';
import { resolveAdapterCouponToOrderingPromotion } from './toPromotion';

const id = 'c41d7a52-6b0e-4d38-9f17-2a5be80dc601';
const coupon: CouponRecord = {
  code: 'BILIS40',
  state: 'active',
  promotion_id: id,
  rewardType: 'DISCOUNT',
  rebate_type: 'PERCENTAGE',
  rewards: '{"promo_value":10}',
  maximumDiscount: 50,
  rules: '[{"rule_type":"total_order_cart_checkout","merchant":"1","target_value":1000,"cart_age":2}]',
  fmcg_meta: '{"with_timer":true,"timer_duration":"0:02"}',
};

test.each<[string, Partial<CouponRecord>, object]>([
  ['its reward, with its cap', {}, { rebate_value: 10, max_discount: 50, status: 'ACTIVE' }],
  ['no reward that can be read', { rewards: '{' }, { rebate_value: 0 }],
  ['no settings', { fmcg_meta: '{}' }, { fmcg_meta: null }],
  ['no limit', { redemptionLimit: null }, { per_store_limit: '' }],
  ['both flows', { flow: ['fmcg', 'outbound_payments'] }, { flow: 'outbound_payments' }],
  ['no flow', {}, { flow: 'fmcg' }],
])('a coupon with %s becomes a promotion', (_, fields, promotion) => {
  expect(resolveAdapterCouponToOrderingPromotion({ ...coupon, ...fields })).toMatchObject(promotion);
});

test('saved coupons count as vouchers, but a coupon without a state is dropped', () => {
  storeCoupons([coupon, { ...coupon, state: undefined, promotion_id: 'other' }]);
  const [voucher, ...others] = vouchersOf(getCoupons());
  expect(others).toEqual([]);
  expect(isTOCCheckoutVoucher(voucher)).toBe(true);
  expect(voucher).toMatchObject({ promotion_id: id, merchant_id: '1', target_value: 1000, cart_age: 2 });
});

const off = (discount: unknown) => ({ discount: discount as string, reward_type: 'DISCOUNT' });
const back = (rebate: unknown) => ({ rebate: rebate as string, reward_type: 'DYNAMIC_REBATE' });

test.each([
  ['coins are not added to a discount', [off('10.5'), back(4)], { discount: 10.5, reward_type: 'DISCOUNT' }],
  ['an effect that gives nothing does not count', [off(0), back(4)], { discount: 4, reward_type: 'DYNAMIC_REBATE' }],
  ['zeros are no reward', [off(0), back(null)], undefined],
  ['nor is an answer without effects', undefined, undefined],
])('%s', (_, couponsEffects, reward) => expect(getCouponReward({ couponsEffects })).toEqual(reward));

test('a coupon lowers the price of a purchase, and a new coupon replaces the old one', () => {
  const first = withCoupon({ amountInfo: { totalAmount: 100 } }, { discount: 30, reward_type: 'DISCOUNT' });
  expect(first.amountInfo?.totalAmount).toBe(70);
  expect(withCoupon(first, { discount: 5, reward_type: 'DYNAMIC_REBATE' }).amountInfo?.totalAmount).toBe(100);
  expect(withCoupon(first, {}).amountInfo?.totalAmount).toBe(100);

  const free = withCoupon({ amountInfo: { totalAmount: 8, modeValue: 8 } }, { discount: 10, reward_type: 'DISCOUNT' });
  expect(free.amountInfo).toEqual({ totalAmount: 0, modeValue: 0 });
  expect(withCoupon(free, {}).amountInfo).toEqual({ totalAmount: 8, modeValue: 8 });
});

test('ids of product families and of templates are separated', () => {
  const ids = [combinePromoProductIDandMerchant({ motherProductId: 'P1', merchant_id: '7' }), '', 'P2', `${id}#7`];
  expect(separatePromoProductIDs(ids)).toEqual({
    motherProductsIDs: ['P1#7', 'P2'],
    productTemplateIDs: { 7: [id] },
  });
});
