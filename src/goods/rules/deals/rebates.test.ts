import type { CartProductEntry } from '@/contract/records/cart';
import type { AppliedCrpPromo } from '@/contract/records/voucher';
import { calculateCRPDiscount, computeCRPRewards, getPotentialRebate, rebatePromoComputation } from './rebates';

const line = (amount: string, more: object = {}) => {
  const [promoType, rebateType, metric, targetValue, rebateValue] = amount.split(' ');
  return rebatePromoComputation({
    promoType,
    rebateType,
    metric: metric && `order_${metric}`,
    targetValue: targetValue === '-' ? undefined : targetValue,
    rebateValue,
    price: 100,
    quantity: 15,
    pointsRate: 1,
    ...more,
  });
};
const rule = (rebate_type: string, rebate_value: number, promo_type = 'DYNAMIC_REBATE'): AppliedCrpPromo => ({
  promo_type,
  rebate_type,
  rebate_value,
});

test.each<[string, object, promo: number, regular: number]>([
  ['DYNAMIC_REBATE PERCENTAGE value 1000 5', {}, 50, 5],
  ['DYNAMIC_REBATE PERCENTAGE value 1000 5', { quantity: 8 }, 0, 8],
  ['SPONSORED_PRODUCT PERCENTAGE value 0 5', {}, 75, 0],
  ['SPONSORED_PRODUCT PERCENTAGE quantity 10 10', { price: 20, quantity: 12 }, 20, 0.4],
  ['DYNAMIC_REBATE ABSOLUTE value 500 30', { quantity: 5 }, 30, 0],
  ['DYNAMIC_REBATE ABSOLUTE quantity 16 30', {}, 0, 15],
  ['DYNAMIC_REBATE ABSOLUTE value 0 30', { quantity: 0 }, 30, 0],
  ['DYNAMIC_REBATE ABSOLUTE value - 30', {}, 0, 15],
  ['DYNAMIC_REBATE percentage value 0 5', {}, 0, 15],
  ['DISCOUNT PERCENTAGE value 0 5', {}, 0, 15],
  // JavaScript calculates 100 × 0.29 as 28.999999999999996, but the line must still reach its target of 29.
  ['DYNAMIC_REBATE ABSOLUTE value 29 30', { price: 0.29, quantity: 100, pointsRate: 0 }, 30, 0],
])('a line with %s %o', (promo, more, promoRebate, regRebate) => {
  const result = line(promo, more);
  expect(result.promoRebate).toBeCloseTo(promoRebate, 6);
  expect(result.regRebate).toBeCloseTo(regRebate, 6);
  expect(result.rebate).toBeCloseTo(promoRebate + regRebate, 6);
});

test('the coins of a cart rule replace the regular coins', () => {
  const appliedCrpPromos = [rule('percentage', 2), rule('ABSOLUTE', 15), rule('PERCENTAGE', 5, 'DISCOUNT')];
  expect(line('', { appliedCrpPromos })).toMatchObject({
    rebate: 0,
    regRebate: 0,
    totalRebateFromCrp: 45,
    displayTotalRebateFromCrp: 17,
    formula: 'REGULAR-REBATE',
  });
});

test('only cart rules with a percentage lower prices, in the list and in the cart', () => {
  const reward = { reward_metric: 'brand', applicable_ids: '7,8', voucherAppliedStatus: 2, promotion_id: '1' } as const;
  const rewards = [
    { ...reward, ...rule('PERCENTAGE', 5, 'DISCOUNT') },
    { ...reward, ...rule('ABSOLUTE', 30, 'DISCOUNT') },
    { ...reward, ...rule('PERCENTAGE', 2) },
    { ...reward, ...rule('PERCENTAGE', 9, 'DISCOUNT'), voucherAppliedStatus: 0 as const },
    { ...reward, ...rule('PERCENTAGE', 9, 'DISCOUNT'), applicable_ids: '78' },
    { ...reward, ...rule('PERCENTAGE', 9, 'DISCOUNT'), reward_metric: 'colour' },
  ];
  const { discountFromCRP, appliedCrpPromos } = computeCRPRewards({
    crpPromosRewards: rewards,
    criteriaIds: { fmcg_brand_id: '8' },
  });
  expect([discountFromCRP, ...appliedCrpPromos.map(({ discount }) => discount)]).toEqual([5, 5, 0, 0]);
  const entry = { quantity: 3, productInfo: { id: '1', price: 9.99 } } as CartProductEntry;
  expect(appliedCrpPromos.map((promo) => calculateCRPDiscount(entry, promo))).toEqual([1.5, 0, 0]);
});

test.each([
  ['PERCENTAGE', 'DISCOUNT', 1.65],
  ['percentage', 'DYNAMIC_REBATE', 1.64],
  ['ABSOLUTE', 'DYNAMIC_REBATE', 15],
  ['', 'DISCOUNT', 0],
])('15 %s of 10.99 as %s is %d', (rebate_type, promo_type, expected) => {
  expect(getPotentialRebate(10.99, rule(rebate_type, 15, promo_type))).toBe(expected);
});
