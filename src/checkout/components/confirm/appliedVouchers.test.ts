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
  // The 0.995 regular coins and the 0.50 without a code share a row. The order's coins are 4.00, without those of the
  // card.
  expect(rows).toEqual([
    ['CARD1', 0.99],
    ['CART1', 2.5],
    [texts.COINS_FOR_GOODS, 1.5],
  ]);
});
