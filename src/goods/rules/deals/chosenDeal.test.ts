import type { VoucherRecord } from '@/contract/records/voucher';
import { chosenDeal, type DealCart } from './chosenDeal';

const voucher = (promotion_id: string, target_value: number, fields: Partial<VoucherRecord> = {}): VoucherRecord => ({
  id: promotion_id,
  promotion_id,
  target_value,
  rule_type: 'total_order_cart',
  metric: 'order_value',
  promo_type: 'DISCOUNT',
  rebate_type: 'ABSOLUTE',
  rebate_value: 100,
  merchant_id: '1',
  status: 'ACTIVE',
  is_deleted: '0',
  display_end_time: `2099-01-0${promotion_id} 00:00:00`,
  ...fields,
});

const skuAndTocVouchers = [
  voucher('3', 0, { merchant_id: '2' }),
  voucher('2', 500),
  voucher('1', 2000),
  voucher('4', 500, { rebate_type: 'PERCENTAGE', rebate_value: 10 }),
  voucher('5', 0, { display_end_time: '2020-01-01 00:00:00' }),
];
const offered = (endTime: number) =>
  voucher('9', 80, {
    rule_type: 'total_order_cart_checkout',
    metric: undefined,
    promoTimer: { duration: '0:02', startTime: 0, endTime },
  });

const dealOf = (choice: string, amount: number, activeTOCCheckoutVoucher: VoucherRecord | null = null) => {
  const cart = { amount, productList: [], productIdsWithBundleItems: {}, categoryIdsWithBundleItems: {} } as DealCart;
  const vouchers = { skuAndTocVouchers, activeTOCCheckoutVoucher, tocCheckoutVouchers: [], crpVouchers: [] };
  const deal = chosenDeal({ choice, merchantId: '1', cart, vouchers });
  return deal && [deal.promotion_id, deal.totalDiscountFromPromo];
};

test.each([
  ['nothing chosen: the one that ends first', '', 2500, ['1', 100]],
  ['nothing chosen, less in the cart', '', 600, ['2', 100]],
  ['nothing earned', '', 400, undefined],
  ['the chosen one', '4', 2500, ['4', 250]],
  ['a chosen one that is no longer earned', '1', 600, ['2', 100]],
  ['a chosen one that has ended', '5', 600, ['2', 100]],
  ['none, as the owner wants it', '-1', 2500, undefined],
])('%s', (_, choice, amount, expected) => {
  expect(dealOf(choice, amount)).toEqual(expected);
});

test('the checkout voucher comes first until its countdown ends', () => {
  expect(dealOf('', 80, offered(Date.now() + 1000))).toEqual(['9', 80]);
  expect(dealOf('', 79, offered(Date.now() + 1000))).toBeUndefined();
  expect(dealOf('', 600, offered(Date.now() - 1000))).toEqual(['2', 100]);
});
