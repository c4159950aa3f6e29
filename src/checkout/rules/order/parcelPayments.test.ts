import { ORDER_DELIVERY_DATE_ERROR_TYPES } from '@/checkout/rules/payment/orderPaymentConstants';
import type { PaymentMethod } from '@/contract/payments';
import type { OrderMeta } from '@/contract/records/order';
import { getCheckoutErrorType, isCheckoutBlocked } from './checkoutBlock';
import { getComputedParcelPayment, getPaymentMethodAmountUsedInOrder } from './parcelPayments';

test('money that was later taken off an order is refunded with its part of the fee', () => {
  const payment = { amount: 1000, adjusted_amount: '800', fee: { amount: 20, adjusted_amount: 16 } };
  expect(getComputedParcelPayment(payment)).toMatchObject({
    paymentTotal: 1020,
    adjustedPaymentTotal: 816,
    refundAmount: 204,
    isTotalPaymentAdjusted: true,
  });
});

test.each<[PaymentMethod, OrderMeta, object]>([
  ['ledra', { credits_to_use: 300 }, { coins: 0, credits: 300 }],
  ['tokara', { points_to_use: '200' }, { coins: 200, credits: 0 }],
  ['COD', { points_to_use: 200 }, { coins: 0, credits: 0 }],
])('a parcel paid by %s', (method, parcelMeta, used) => {
  expect(getPaymentMethodAmountUsedInOrder({ payment: { method, amount: 0 }, parcelMeta })).toEqual(used);
});

test.each([
  ['exactly at the limit', { allowedCheckoutAmount: 500, cartAmount: 500 }, true],
  ['above it, from the maker', { cartAmount: 501, allowedCheckoutAmount: 500, isZentaroFulFillment: true }, false],
  ['too small, but with a fee', { cartAmount: 10, hasNotMetMinAmount: true, deliveryFee: 49 }, false],
  ['too small', { cartAmount: 10, hasNotMetMinAmount: true }, true],
  [
    'too small, but delivered with an earlier order',
    { isMerchantHaveExistingOrderConfig: true, hasOneExistingOrder: true, hasNotMetMinAmount: true },
    false,
  ],
])('a cart %s', (_, checkout, isBlocked) => {
  expect(isCheckoutBlocked(checkout)).toBe(isBlocked);
});

test.each([
  [499.99, 'ALLOWED_CHECKOUT_AMOUNT'],
  [500, 'CHECKOUT'],
] as const)(
  "a cart of %d pesos is too small for its supplier's own limit, or else for the minimum",
  (cartAmount, type) => {
    const merchant = { allowed_checkout_amount: 500 };
    expect(getCheckoutErrorType({ merchant, cartAmount })).toBe(ORDER_DELIVERY_DATE_ERROR_TYPES[type]);
  },
);
