import { RuleType } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { isLive } from './isLive';

const now = Date.parse('2026-12-24T02:00:00Z');
const wholeCart: Partial<VoucherRecord> = {
  rule_type: RuleType.TOTAL_ORDER_CART,
  status: 'ACTIVE',
  is_deleted: '0',
  display_start_time: '2026-12-24 01:00:00',
  display_end_time: '2026-12-24 02:00:00',
};

test.each<[string, Partial<VoucherRecord>, boolean]>([
  ['in its last second', {}, true],
  ['a second after its end', { display_end_time: '2026-12-24 01:59:59' }, false],
  ['before its start', { display_start_time: '2026-12-24 02:00:01' }, false],
  ['without an end', { display_end_time: undefined }, true],
  ['for a product, without an end', { display_end_time: undefined, rule_type: RuleType.PRODUCT }, false],
  ['with an end that nobody can read', { display_end_time: 'soon' }, false],
  ['switched off', { status: 'INACTIVE' }, false],
  ['deleted', { is_deleted: '1' }, false],
])('a promotion %s', (_, fields, expected) => {
  expect(isLive({ ...wholeCart, ...fields }, now)).toBe(expected);
});

test('a fetched promotion has its kind in its rules', () => {
  const rules = (rule_type: string) => JSON.stringify([{ rule_type }]);
  const fetched = { id: '1', status: 'ACTIVE', is_deleted: '0' };
  expect(isLive({ ...fetched, rules: rules(RuleType.PRODUCT) }, now)).toBe(false);
  expect(isLive({ ...fetched, rules: rules(RuleType.TOTAL_ORDER_CART) }, now)).toBe(true);
});
