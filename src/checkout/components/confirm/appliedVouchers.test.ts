import { confirmTexts as texts } from '@/checkout/confirmTexts';
import type { VoucherRecord } from '@/contract/records/voucher';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { appliedVouchers } from './appliedVouchers';

test('the coins of an order are told by what brings them, and come to what is told in all', () => {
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
  // 0.995 regular coins with the 0.50: 4.00 in all, beside those of the card
  expect(rows).toEqual([
    ['CARD1', 0.99],
    ['CART1', 2.5],
    [texts.COINS_FOR_GOODS, 1.5],
  ]);
});
