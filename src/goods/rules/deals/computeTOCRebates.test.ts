import { PromoType, RebateType, RuleType } from '@/contract/promotions';
import { computeTOCRebates } from './computeTOCRebates';

const { DISCOUNT, DYNAMIC_REBATE } = PromoType;
const tenPercent = {
  rule_type: RuleType.TOTAL_ORDER_CART,
  promo_type: DISCOUNT,
  rebate_type: RebateType.PERCENTAGE,
  rebate_value: 10,
};

type Reward = Parameters<typeof computeTOCRebates>[0];

test.each<[string, Reward['promo'], Partial<Reward>, number[]]>([
  ['a discount', tenPercent, {}, [100, 0]],
  ['coins that come back', { ...tenPercent, promo_type: DYNAMIC_REBATE }, {}, [0, 100]],
  ['a discount up to its maximum', { ...tenPercent, max_discount: 60 }, {}, [60, 0]],
  ['a discount up to the price', { ...tenPercent, rebate_type: RebateType.ABSOLUTE }, { amount: 8 }, [8, 0]],
  ['a discount without its maximum', { ...tenPercent, max_discount: 60 }, { ignoreMaxDiscount: true }, [100, 0]],
  ['nothing while the cart is too small', tenPercent, { voucherAppliedStatus: 1 }, [0, 0]],
  ['nothing from a voucher for products', { ...tenPercent, rule_type: RuleType.PRODUCT }, {}, [0, 0]],
])('%s', (_, promo, change, [totalDiscountFromPromo, totalRebateFromPromo]) => {
  const reward = computeTOCRebates({ voucherAppliedStatus: 2, amount: 1000, promo, ...change });
  expect(reward).toEqual({ totalDiscountFromPromo, totalRebateFromPromo });
});
