import { nextPaymentStep } from './nextPaymentStep';
import { PAYMENT_MODES } from './orderPaymentConstants';

const { COD, TOKARA, CARD } = PAYMENT_MODES;

test.each([
  ['cash', { payment: { mode: COD } }, 'OrderPayment'],
  [
    'coins for an order',
    { payment: { mode: TOKARA }, amountInfo: { totalAmount: 900 }, points: 1 },
    'OrderSelectedPayment',
  ],
  [
    'coins for a bill',
    { payment: { mode: TOKARA }, amountInfo: { totalAmount: 900, modeValue: 900 }, points: 900 },
    'OrderPayment',
  ],
  ['no coins', { payment: { mode: TOKARA }, amountInfo: { totalAmount: 900 }, points: 0.009 }, 'NotEnoughTokara'],
  [
    'too few for a bill',
    { payment: { mode: TOKARA }, amountInfo: { modeValue: 900 }, points: 899.99 },
    'NotEnoughTokara',
  ],
  [
    'enough with a promotion',
    { payment: { mode: TOKARA, totalDiscountFromPromo: 50 }, amountInfo: { modeValue: 900 }, points: 850 },
    'OrderPayment',
  ],
  ['a card', { payment: { mode: CARD, merchantPaymentProfileID: 11 } }, 'CreditCardPayment'],
  ['a card without terms', { payment: { mode: CARD } }, 'CardNotOffered'],
])('after choosing %s', (_, paying, expected) => {
  expect(nextPaymentStep(paying)).toBe(expected);
});
