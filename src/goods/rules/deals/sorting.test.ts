import {
  getDefaultContentCardPromo,
  getPotentialApplicableTOCVoucher,
  getPotentialCriteriaRewardPromo,
  getPotentialProductPromo,
  getPotentialTotalOrderCartPromo,
} from './sorting';

// The service may write targets as texts.
const promo = { rebate_value: 10, promo_type: 'SPONSORED_PRODUCT', targetValue: '1000', created_at: '2026-01-01' };
const promos = [
  { ...promo, id: 'less', rebate_value: 9, targetValue: 1, created_at: '2026-09-01', display_end_time: '2026-12-01' },
  { ...promo, id: 'easy', targetValue: '500', display_end_time: '2026-10-01' },
  { ...promo, id: 'off', promo_type: 'DISCOUNT', display_end_time: '2026-10-01' },
  { ...promo, id: 'new', created_at: '2026-02-01', display_end_time: '2026-10-01' },
  { ...promo, id: 'long', display_end_time: '2026-11-01' },
];

test.each([
  ['a product', getPotentialProductPromo, 'easy'],
  ['a cart', getPotentialTotalOrderCartPromo, 'easy'],
  ['a cart, by what it gives', getPotentialApplicableTOCVoucher, 'off'],
  ['a cart rule', getPotentialCriteriaRewardPromo, 'new'],
  ['a card', getDefaultContentCardPromo, 'long'],
])('the best promotion for %s', (_, pick, id) => {
  expect(pick(promos).id).toBe(id);
  expect(pick([])).toEqual({});
});
