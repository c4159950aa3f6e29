import type { VoucherRecord } from '@/contract/records/voucher';
import { computeAppliedVouchers } from './usedVouchers';

const used = (promotion_id: string, fields: Partial<VoucherRecord>): VoucherRecord => ({
  id: promotion_id,
  promotion_id,
  promo_type: 'DISCOUNT',
  voucher_code: 'CODE',
  rule_type: 'product',
  ...fields,
});

test('what an order saves, by source', () => {
  const appliedVouchers = [
    used('1', { totalDiscountFromPromo: 1 }),
    used('2', { totalDiscountFromPromo: 2, voucher_code: '' }),
    used('3', { totalDiscountFromPromo: 4, rule_type: 'total_order_cart' }),
    used('4', { totalDiscountFromPromo: 8, rule_type: 'total_order_cart' }),
    used('5', { totalDiscountFromPromo: 16, rule_type: 'criteria_reward_promo' }),
    used('6', { totalDiscountFromPromo: 32, rule_type: 'criteria_reward_promo', applicable_ids: 'soap' }),
    used('7', { totalRebateFromPromo: 64, promo_type: 'DYNAMIC_REBATE' }),
  ];
  expect(computeAppliedVouchers({ appliedVouchers, selectedTOCId: '3' })).toEqual({
    availedRebate: 64,
    productVoucherCodeDiscount: 1,
    noVoucherCodeDiscount: 2,
    totalCartOrderDiscount: 20,
    totalDiscountAvailed: 55,
  });
});
