import { PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { PaymentProfile } from '@/contract/records/payment';
import type { VoucherRecord } from '@/contract/records/voucher';
import { PAYMENT_OPTIONS, PaymentOptionTypes } from './orderPaymentConstants';
import {
  bindPaymentsToMerchantProfiles,
  calculateWalletExceedAndFinal,
  getPaymentPromoInfo,
  getPromoDetailsEnterSelectedAmount,
} from './paymentPromos';
import { serviceTypes } from './paymentServiceConstants';

const promo = (promotion_id: string, more: Partial<VoucherRecord> = {}): VoucherRecord => ({
  id: promotion_id,
  promotion_id,
  rule_type: RuleType.PAYMENT_OPTION,
  promo_type: PromoType.DISCOUNT,
  rebate_type: RebateType.ABSOLUTE,
  rebate_value: 50,
  target_value: 500,
  ...more,
});
const profile = (id: number, promo_id: string | null): PaymentProfile => ({
  id,
  promo_id,
  source: { code: 'CREDIT_CARD' },
  providerSource: { id, source: { name: 'CREDIT_CARD' } },
});

const older = promo('older', { created_at: '2026-12-01 00:00:00' });
const newer = promo('newer', { created_at: '2026-12-20 00:00:00' });
const profiles = [profile(1, '0'), profile(2, 'older'), profile(3, 'newer'), profile(4, 'ended')];

test.each([
  [
    'the newest promotion wins, and the rule without a promotion is kept',
    serviceTypes.MERCHANTS,
    400,
    profiles,
    [3, 1],
  ],
  ['a payment to a supplier only has promotions that its sum reaches', serviceTypes.QR_PAYMENT, 400, profiles, [1, 1]],
  [
    'the rule of a promotion that has ended is removed',
    serviceTypes.MERCHANTS,
    400,
    [profile(4, 'ended')],
    [undefined, undefined],
  ],
])('%s', (_, serviceType, totalAmount, profileProviders, expected) => {
  const card = bindPaymentsToMerchantProfiles({
    profileProviders,
    paymentOptionsVouchers: [older, newer],
    toDisplayPayments: PAYMENT_OPTIONS,
    serviceType,
    totalAmount,
  }).find(({ type }) => type === PaymentOptionTypes.CC);
  expect([card?.merchantPaymentProfile?.id, card?.defaultMerchantPaymentProfile?.id]).toEqual(expected);
});

test.each([
  [500, { isExceed: true, finalWalletAmount: 950 }],
  [1200, { isExceed: true, finalWalletAmount: 1000 }],
])('1,000 are typed, but only 950 are due, with a target of %s', (target_value, expected) => {
  const typed = { walletAmount: 1000, totalAmount: 1000, totalDiscountFromPromo: 50 };
  expect(calculateWalletExceedAndFinal({ ...typed, paymentPromoOption: promo('a', { target_value }) })).toMatchObject(
    expected,
  );
});

test('a promotion names the supplier without the name of the maker', () => {
  const asked = { paymentPromoOption: promo('a'), paymentAmount: 1000, displayMerchantName: 'Zentaro Supplies' };
  expect(getPaymentPromoInfo({ ...asked, isSelected: true })).toMatchObject({
    message: expect.stringMatching(/^₱50\.00 .* {2}Supplies order$/),
    totalDiscountFromPromo: 50,
  });
});

test('a promotion promises no more than it gives for a large order', () => {
  const paymentPromoOption = promo('a', { rebate_type: RebateType.PERCENTAGE, rebate_value: 10, max_value: 2000 });
  const info = getPaymentPromoInfo({ paymentPromoOption, paymentAmount: 3000, isSelected: true });
  expect(info).toMatchObject({ message: expect.stringMatching(/^₱200\.00 /), totalDiscountFromPromo: 200 });
});

test.each([0, '0', '0.00', -1, '-1'])('a promotion whose largest amount is %j has none', (max_value) => {
  const info = getPaymentPromoInfo({ paymentPromoOption: promo('a', { max_value }), paymentAmount: 3000 });
  expect(info.totalDiscountFromPromo).toBe(50);
});

test('a promotion without a value promises nothing', () => {
  const paymentPromoOption = promo('a', { rebate_type: RebateType.PERCENTAGE, rebate_value: undefined });
  expect(getPaymentPromoInfo({ paymentPromoOption, paymentAmount: 1000 }).message).toBe('');
  expect(
    getPromoDetailsEnterSelectedAmount({ paymentPromoOption, totalAmount: 1000 }).paymentPromoInfo.promoInfo1,
  ).toBe('');
});

test('a promotion promises nothing if the order is too small for it', () => {
  const paymentPromoOption = promo('a', { target_value: 1000 });
  const info = getPaymentPromoInfo({ paymentPromoOption, paymentAmount: 999.99, isSelected: true });
  expect(info).toMatchObject({ message: expect.stringContaining('₱1,000.00'), totalDiscountFromPromo: 0 });
});

test.each([
  ['499', '', 499],
  ['500', '-₱50.00', 500],
])(
  'of %s pesos that are typed, a promotion from 500 up takes off "%s"',
  (walletAmount, promoValue1, finalWalletAmount) => {
    const told = getPromoDetailsEnterSelectedAmount({ paymentPromoOption: newer, totalAmount: 1000, walletAmount });
    expect(told).toMatchObject({ paymentPromoInfo: { promoValue1 }, finalWalletAmount });
  },
);
