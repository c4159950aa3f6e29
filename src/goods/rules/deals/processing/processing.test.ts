import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { PromotionRecord, PromotionRule } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { handleDuplicatePromos } from './duplicates';
import { processVouchers, vouchersOf } from './processVouchers';

const now = Date.now();
const time = (hoursFromNow: number) =>
  new Date(now + hoursFromNow * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');

const promotion = (
  id: string,
  rule: PromotionRule | PromotionRule[] | string,
  fields: Partial<PromotionRecord> = {},
): PromotionRecord => ({
  id,
  rules: typeof rule === 'string' ? rule : JSON.stringify([rule].flat()),
  promo_type: 'DISCOUNT',
  rebate_type: 'PERCENTAGE',
  rebate_value: 5,
  status: 'ACTIVE',
  is_deleted: '0',
  display_start_time: time(-1),
  display_end_time: time(1),
  ...fields,
});
const product = (...id: string[]): PromotionRule => ({ rule_type: 'product', metric: 'order_value', id });
const cart: PromotionRule = { rule_type: 'total_order_cart', metric: 'order_value', target_value: 500 };

const left = (promotions: PromotionRecord[]) =>
  handleDuplicatePromos(promotions)
    .map(({ id }) => id)
    .join(' ');

test('if several promotions do the same for the same products, the best valid one is kept', () => {
  const ended = { rebate_value: 10, display_end_time: time(-0.5) };
  expect(
    left([
      promotion('5', product('a', 'b')),
      promotion('x', cart),
      promotion('10', product('b', 'a'), { rebate_value: 10 }),
    ]),
  ).toBe('x 10');
  expect(left([promotion('ended', product('a'), ended), promotion('runs', product('a'))])).toBe('runs');
  expect(
    left([
      promotion('runs', product('a')),
      promotion('comes', product('a'), { rebate_value: 8, display_start_time: time(0.5) }),
    ]),
  ).toBe('runs comes');
  expect(
    left([promotion('pesos', product('a'), { rebate_type: 'ABSOLUTE' }), promotion('percent', product('a'))]),
  ).toBe('pesos percent');
  expect(
    left([promotion('one', { ...product('t'), merchant: '1' }), promotion('two', { ...product('t'), merchant: '2' })]),
  ).toBe('one two');
});

test('orders can have several promotions of the same kind, but each of them only once', () => {
  expect(left([promotion('1', cart), promotion('2', cart), promotion('1', cart)])).toBe('1 2');
  expect(
    left([
      promotion('1', cart, { promo_type: 'SPONSORED_PRODUCT' }),
      promotion('2', 'no list'),
      promotion('3', { rule_type: 'moon' }),
    ]),
  ).toBe('');
});

test('each target has its own voucher', () => {
  const template = '5d1c8a34-0f2b-4b6e-9a7d-61c0e2f4b890';
  const rules = [
    { rule_type: 'criteria_reward_promo', criteria: 'brand', id: ['1', '2'], operator: 'OR', target_value: 500 },
    { rule_type: 'criteria_reward_promo', criteria: 'category', id: ['7'], operator_condition: { 7: 3 } },
  ];
  const rewards = JSON.stringify({
    applicable_ids: ['8', '9'],
    rules_operator: 'AND',
    rebate_value: 12,
    max_discount: 40,
  });
  const vouchers = vouchersOf([
    promotion('1', { ...product('a'), ids: ['b', 'c'], merchant: 4 }),
    promotion('2', { ...cart, merchant: '0' }),
    promotion('3', rules, { rewards }),
    promotion('4', { rule_type: 'criteria_reward_promo', criteria: 'brand' }),
    promotion('5', product(`${template}#7`, 'soap#7')),
  ]);
  const ids = ['1-b', '1-c', '2--1', '3-0-1', '3-0-2', '3-1-7', `5-${template}#7`, '5-soap#7'];
  expect(vouchers.map(({ id }) => id)).toEqual(ids);
  expect(vouchers[6]).toMatchObject({ motherProductId: template, merchant_id: '7' });
  // Product families have no supplier. Without it, the discount would count at every supplier.
  expect(vouchers[7]).toMatchObject({ motherProductId: 'soap#7', merchant_id: '' });
  // The merchant 0 stands for all.
  expect(vouchers[2]).toMatchObject({ merchant_id: '' });
  expect(vouchers[0]).toMatchObject({
    promotion_id: '1',
    merchant_id: '4',
    flow: 'fmcg',
    rule_id: null,
    max_discount: -1,
  });
  expect(vouchers[5]).toMatchObject({
    promotion_id: '3',
    rule_id: '3-1',
    motherProductId: '7',
    target_value: 3,
    applicable_ids: '8,9',
    rules_operator: 'AND',
    rebate_value: 12,
    max_discount: 40,
  });
});

test('the goods of a cart rule can stand in `ids`, as those of other deals', () => {
  const rule = (...ids: string[]) => ({ rule_type: 'criteria_reward_promo', criteria: 'brand', ids, target_value: 2 });
  const vouchers = vouchersOf([promotion('1', rule('a', 'b')), promotion('2', rule('c'))]);
  expect(vouchers.map(({ id }) => id)).toEqual(['1-0-a', '1-0-b', '2-0-c']);
});

test('vouchers are filed by where they are used', () => {
  const vouchers = vouchersOf([
    promotion('hidden', product('a'), { promo_type: 'HIDE', show_sku: false }),
    promotion('product', product('b')),
    promotion('without', product()),
    promotion('cart', cart, { flow: ['fmcg'] }),
    promotion('card', { rule_type: 'payment_option' }, { created_at: '1' }),
    promotion('card2', { rule_type: 'payment_option' }, { created_at: '2' }),
    promotion('supplier', { rule_type: 'payment_option' }, { flow: 'outbound_payments' }),
    promotion('checkout', { rule_type: 'total_order_cart_checkout' }),
  ]);
  const filed = () =>
    Object.fromEntries(
      Object.entries(processVouchers(vouchers)).map(([name, list]) => [
        name,
        list.map(({ promotion_id }) => promotion_id).join(' '),
      ]),
    );
  expect(filed()).toMatchObject({
    skus: 'hidden product',
    skuTOCs: 'hidden product without cart',
    tocCheckouts: 'checkout',
    paymentOptions: 'card2 card',
    outboundPaymentOptionsVouchers: 'supplier',
  });
  keyValueStore.set(featureFlagKeys.IS_BYPASS_SKU_AVAILABILITY, true);
  expect(filed().skus).toBe('product');
  keyValueStore.deleteItem(featureFlagKeys.IS_BYPASS_SKU_AVAILABILITY);
});
