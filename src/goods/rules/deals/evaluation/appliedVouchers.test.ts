import type { ProductRecord } from '@/contract/records/product';
import { getVouchersApplied } from './appliedVouchers';

const promotion = { promotion_id: '5', voucher_code: 'SOAP', promo_type: 'DYNAMIC_REBATE', metric: 'order_value' };
const soap: Partial<ProductRecord> = {
  price: 10,
  discountRate: 10,
  quantity: 3,
  promoData: { ...promotion, target_value: 27 },
  potentialDiscountPromo: { promotion_id: '6' },
  appliedCrpPromos: [{ promotion_id: '7' }, { promotion_id: '6' }],
};

test.each<[string, Partial<ProductRecord>, string, string]>([
  ['enough', {}, '5', ''],
  ['too little', { quantity: 2 }, '', '5'],
  ['nothing, for a promotion without a target', { quantity: 0, promoData: { ...promotion, target_value: 0 } }, '5', ''],
  ['nothing, for a discount', { quantity: 0, promoData: { ...promotion, promo_type: 'DISCOUNT' } }, '', '5'],
  ['enough, for a promotion without a code', { promoData: { promotion_id: '5' } }, '', ''],
])('with %s', (_, fields, applied, nonApplied) => {
  expect(getVouchersApplied({ sku: { ...soap, ...fields } })).toEqual({ applied, nonApplied });
});

test('discounts and cart rules are included if the caller wants them, and each id is listed once', () => {
  const all = { sku: soap, isIncludeCRP: true, isIncludeSKUDiscount: true };
  expect(getVouchersApplied(all).applied).toBe('5,6,7');
});
