import { VoucherSource } from '@/contract/promotions';
import type { CrpRuleProgress, VoucherRecord } from '@/contract/records/voucher';
import { getTagText } from '@/vouchers/rules/getTagText';
import { showProgressBar, showRedirectionButton, showValidity } from './cardParts';
import { getVoucherOrderLabel, rewardOf } from './labels';
import { getRegularVoucherProgressTargetText, getRuleText } from './progress';

const { ALL, NEAREST, PRODUCT, HOME, CART, NO_CART } = VoucherSource;
const link = { redirection_link: 'storeline://open/x' };
const product = { rule_type: 'product', target_value: 10, ...link };
const order = { rule_type: 'total_order_cart', target_value: 10, ...link };
const rules = (count: number) => ({
  rule_type: 'criteria_reward_promo',
  target_value: 10,
  crpRules: Array.from({ length: count }, () => ({})),
});

/** The last column lists what the card shows: "bar", "date" or "button". */
test.each<[string, Partial<VoucherRecord>, string, string]>([
  ['for products', product, NEAREST, 'bar button'],
  ['for products', product, ALL, 'date button'],
  ['for products', product, PRODUCT, ''],
  ['for products without a link', { ...product, redirection_link: '' }, HOME, 'date'],
  ['for an order', order, ALL, 'bar button'],
  ['for an order', order, NO_CART, 'date button'],
  ['for an order, earned', { ...order, voucherAppliedStatus: 2 }, ALL, 'date'],
  ['without a target', { ...order, target_value: 0 }, CART, 'date button'],
  ['with one rule', rules(1), PRODUCT, 'bar'],
  ['with two rules', rules(2), ALL, 'date button'],
  ['with two rules', rules(2), CART, 'bar button'],
])('a voucher %s in a list', (_, voucher, source, expected) => {
  const parts = [
    showProgressBar({ source, voucher }) && 'bar',
    showValidity({ source, voucher }) && 'date',
    showRedirectionButton({ source, voucher, isEnabled: true }) && 'button',
  ];
  expect(parts.filter(Boolean).join(' ')).toBe(expected);
});

test.each<[string, Partial<VoucherRecord>, number, number, number | '']>([
  ['pesos of a product', { metric: 'order_value', target_value: 1000 }, 3, 75, 250],
  ['pesos of an order', { ...order, metric: 'order_value', target_value: 500, progress: 400 }, 3, 80, 100],
  ['pieces', { metric: 'order_quantity', target_value: 10, progress: 5 }, 5, 50, 5],
  ['products', { metric: 'sku_count', target_value: 4, progress: 4 }, 0, 100, 0],
  ['something unknown', { metric: 'smiles', target_value: 4 }, 1, 0, ''],
])('the progress in %s', (_, voucher, quantity, progressPercentage, remainingTargetValue) => {
  const selectedProduct = { price: 250, quantity };
  const progress = getRegularVoucherProgressTargetText({ voucher, selectedProduct });
  expect(progress).toMatchObject({ progressPercentage, remainingTargetValue });
});

const ids = [500, 500].map((target_value, index) => ({ id: String(index), target_value, quantity: 0, amount: 0 }));
test.each<[string, CrpRuleProgress, string | undefined]>([
  ['a target for each product', { metric: 'order_value', progress: 50, ids }, '₱500.00 pa, Kape'],
  ['a shared target', { metric: 'order_value', progress: 50, rule_operator: 'OR', ids }, '₱250.00 pa, Kape'],
  ['a target in pieces', { metric: 'order_quantity', progress: 99.7, rule_operator: 'OR', ids }, '2 pa, Kape'],
  ['an unknown unit', { metric: '', ids }, undefined],
])('what a rule still needs, with %s', (_, rule, expected) => {
  expect(getRuleText({ ...rule, rule_progress_bar: 'Kape' })).toBe(expected);
});

test('the goal of an order is one sentence', () => {
  const goal = { metric: 'category_count', target_value: 3, rebate_type: 'PERCENTAGE', rebate_value: '5.00' };
  expect(getVoucherOrderLabel(goal)).toMatchObject({ targetAmount: '3 different categories', rewardAmount: '5.00%' });
  expect(getVoucherOrderLabel({ ...goal, target_value: 0 })).toMatchObject({ targetAmount: '' });
});

test.each([
  [2.5, '₱2.50'],
  [50, '₱50'],
])('coins of %s are written in the same way on the card and in the goal', (rebate_value, coins) => {
  const voucher = { rebate_type: 'ABSOLUTE', rebate_value };
  expect([rewardOf(voucher), getVoucherOrderLabel(voucher).rewardAmount]).toEqual([coins, coins]);
});

test('a reward that a coupon names only in words is shown in these words', () => {
  const coupon = { promo_type: 'DISCOUNT', rebate_type: 'ABSOLUTE', voucher_value: 'Libreng SIM' };
  expect([0, 5].map((rebate_value) => rewardOf({ ...coupon, rebate_value }))).toEqual(['Libreng SIM', '₱5 off']);
  expect(getVoucherOrderLabel(coupon)).toMatchObject({ rewardAmount: 'Libreng SIM', rewardType: '' });
  expect(getTagText({ promoData: coupon })).toBe('');
  expect(rewardOf({ ...coupon, voucher_value: '' })).toBe('');
});
