import { PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { PaymentProfile } from '@/contract/records/payment';
import type { VoucherRecord } from '@/contract/records/voucher';
import { PAYMENT_OPTION_IDS, PaymentOptionTypes } from './orderPaymentConstants';
import { getPaymentOptions, paymentForAmount, selectedPaymentOf } from './paymentOptions';
import { serviceTypes } from './paymentServiceConstants';

const { COD, TOKARA, LEDRA, CC } = PaymentOptionTypes;

const card: PaymentProfile = {
  id: 11,
  min: 100,
  max: 5000,
  providerSource: {
    id: 1,
    is_enabled: true,
    provider: { is_enabled: true },
    source: { name: 'CREDIT_CARD', is_enabled: true },
  },
};
const closedCard = { ...card, providerSource: { ...card.providerSource!, provider: { is_enabled: false } } };

const order = {
  serviceType: serviceTypes.MERCHANTS as string,
  totalAmount: 1000,
  availablePaymentOptionTypes: [COD, TOKARA, LEDRA, CC],
  profileProviders: [card],
  tokara: { points: 50, isEnabled: true, minimumAmount: 0 },
};

test.each([
  ['an order', {}, ['cash', 'tokara', 'credit_card']],
  ['no coins: asked to top up, last', { tokara: { points: 0, isEnabled: true } }, ['cash', 'credit_card', 'tokara']],
  ['coins not opened', { tokara: { points: 50, isEnabled: false } }, ['cash', 'credit_card', '-tokara']],
  ['too little for coins', { tokara: { ...order.tokara, minimumAmount: 1001 } }, ['cash', 'credit_card', '-tokara']],
  ['exactly the least for a card', { totalAmount: 100 }, ['cash', 'tokara', 'credit_card']],
  ['exactly the most for a card', { totalAmount: 5000 }, ['cash', 'tokara', 'credit_card']],
  ['a centavo too much for it', { totalAmount: 5000.01 }, ['cash', 'tokara', '-credit_card']],
  ['a card channel that is closed', { profileProviders: [closedCard] }, ['cash', 'tokara']],
  ['a supplier who takes no credit', { isCreditRefused: true }, ['cash', 'tokara', 'credit_card', '-led-ra']],
  ['a service', { serviceType: serviceTypes.ESERV }, ['tokara']],
])('offered for %s', (_, purchase, expected) => {
  const shown = getPaymentOptions({ ...order, ...purchase }).filter(({ showComponent }) => showComponent);
  expect(shown.map(({ type, isDisabled }) => (isDisabled ? `-${type}` : type))).toEqual(expected);
});

test('a chosen way to pay is cleared if it can no longer be used', () => {
  const cardId = 7;
  expect(selectedPaymentOf(getPaymentOptions(order), cardId)).toMatchObject({ type: CC, merchantPaymentProfileID: 11 });
  expect(selectedPaymentOf(getPaymentOptions({ ...order, totalAmount: 50 }), cardId)).toBeUndefined();
  expect(selectedPaymentOf(getPaymentOptions(order), PAYMENT_OPTION_IDS.LEDRA)).toBeUndefined();
});

const promo = {
  promotion_id: 'f2b0',
  rule_type: RuleType.PAYMENT_OPTION,
  promo_type: PromoType.DISCOUNT,
  rebate_type: RebateType.PERCENTAGE,
  rebate_value: 10,
  target_value: 500,
  max_value: 2000,
} as unknown as VoucherRecord;

test.each([
  ['below its target', 499.99, { id: 11, off: 0 }],
  ['at its target', 500, { id: 12, off: 50 }],
  ['above what it counts', 3000, { id: 12, off: 200 }],
])('the promotion of a way to pay %s', (_, amount, expected) => {
  const payment = {
    merchantPaymentProfile: { ...card, id: 12, paymentPromoOption: promo },
    defaultMerchantPaymentProfile: card,
    totalDiscountFromPromo: 100,
  };
  const { merchantPaymentProfile, totalDiscountFromPromo } = paymentForAmount(payment, amount);
  expect({ id: merchantPaymentProfile?.id, off: totalDiscountFromPromo }).toEqual(expected);
});

test.each([
  ['limits of its own', [{ ...card, min: undefined, max: undefined }]],
  ['a provider', []],
])('a card without %s names no limit', (_, profileProviders) => {
  const [option] = getPaymentOptions({ ...order, profileProviders }).filter(({ type }) => type === CC);
  expect(option).toMatchObject({ isDisabled: true, subtitle: undefined });
});
