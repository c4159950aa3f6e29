import { confirmTexts as texts } from '@/checkout/confirmTexts';
import type { VoucherRecord } from '@/contract/records/voucher';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { appliedVouchers } from './appliedVouchers';

test("the coins listed for each promotion of an order add up to the order's coins", () => {
  const coins = (voucher_code: string, totalRebateFromPromo: number) =>
    ({ id: voucher_code, voucher_code, totalRebateFromPromo }) as VoucherRecord;
  const order = orderPayload([cartEntry('soap', 1, { price: 99.5, points_rate: 1 })], {
    selectedTOCVoucher: coins('CART1', 2.505),
    appliedTOCCRPVouchers: [coins('', 0.5)],
  });
  const payment = {
    merchantPaymentProfile: { id: 1, paymentPromoOption: coins('CARD1', 0) },
    totalRebateFromPromo: 0.99,
  };
  const rows = appliedVouchers([order], payment).map((row) => [row.voucher_code, row.totalRebateFromPromo]);
  // The last row adds two sums: 0.995 regular coins, and 0.50 coins from the promotion without a code.
  expect(rows).toEqual([
    ['CARD1', 0.99],
    ['CART1', 2.5],
    [texts.COINS_FOR_GOODS, 1.5],
  ]);
});
