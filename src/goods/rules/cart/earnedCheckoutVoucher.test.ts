import { RuleType, VOUCHER_STATUS } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { cartEntry } from './cartSamples';
import { earnedCheckoutVoucher } from './earnedCheckoutVoucher';

const voucher = (id: string, merchant_id: string, more: Partial<VoucherRecord> = {}): VoucherRecord => ({
  id,
  promotion_id: id,
  merchant_id,
  rule_type: RuleType.TOTAL_ORDER_CART_CHECKOUT,
  status: VOUCHER_STATUS.ACTIVE,
  is_deleted: '0',
  target_value: 180,
  ...more,
});
const daysAgo = (days: number) => String(Date.now() - days * 24 * 60 * 60 * 1000 - 1000);
const cart = [
  cartEntry('rice', 2, { merchant_id: '10' }),
  { ...cartEntry('soap', 1), cart_item_birth: daysAgo(2) },
  { ...cartEntry('salt', 1, { discountFromCRP: 10 }), cart_item_birth: daysAgo(0) },
];

test.each<[string, readonly VoucherRecord[], string | undefined]>([
  ['the first supplier that has earned one', [voucher('a', '10'), voucher('b', '2'), voucher('c', '1')], 'c'],
  ['the first one that it has earned', [voucher('a', '1', { target_value: 195 }), voucher('b', '1')], 'b'],
  ['a cart as old as its oldest goods', [voucher('a', '1', { cart_age: 2 })], 'a'],
  ['nobody, while none is earned', [voucher('a', '1', { cart_age: 3 })], undefined],
])('the checkout voucher comes from %s', (_, vouchers, expected) => {
  expect(earnedCheckoutVoucher(cart, vouchers)?.id).toBe(expected);
});
