import { RuleType } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { deliveryGoalWords } from '@/vouchers/rules/deliveryGoalWords';
import { getHeroMission, progressTowards } from './heroMission';

const voucher = (id: string, rebate_value: number, target_value: number, more: Partial<VoucherRecord> = {}) =>
  ({
    id,
    rebate_value,
    target_value,
    rule_type: RuleType.TOTAL_ORDER_CART,
    metric: 'order_value',
    status: 'ACTIVE',
    is_deleted: '0',
    created_at: '2026-01-02 00:00:00',
    ...more,
  }) as VoucherRecord;

test.each([
  ['the largest reward, however high its target', [voucher('a', 50, 100), voucher('b', 100, 9000)], 'b'],
  ['then the easiest target', [voucher('a', 50, 3000), voucher('b', 50, 2000)], 'b'],
  ['then the oldest', [voucher('a', 50, 1), voucher('b', 50, 1, { created_at: '2026-01-01 00:00:00' })], 'b'],
  ['never one that counts pieces', [voucher('a', 900, 1, { metric: 'order_quantity' }), voucher('b', 1, 1)], 'b'],
  ['nor one that is still to come', [voucher('a', 900, 1, { display_start_time: '2099-01-01 00:00:00' })], undefined],
  ['nor one for products', [voucher('a', 900, 1, { rule_type: RuleType.PRODUCT })], undefined],
])('the goal of the next order is %s', (_, vouchers, expected) => {
  expect(getHeroMission(vouchers)?.id).toBe(expected);
});

test('progress never goes beyond its target', () => {
  expect(progressTowards(2000, 1500)).toMatchObject({ isTargetMet: false, earnedPercentage: 75, remainingValue: 500 });
  expect(progressTowards(2000, 2500)).toMatchObject({ isTargetMet: true, earnedPercentage: 100, remainingValue: 0 });
});

test.each([
  [0, '₱1,500'],
  [1499.4, '₱1'],
  [1500, '₱500'],
  [1999.6, '₱1'],
])('an order of %p says how much is missing for the next goal: %s', (amount, missing) => {
  expect(deliveryGoalWords(amount).find(({ isBold, text }) => isBold && text.startsWith('₱'))?.text).toBe(missing);
});
