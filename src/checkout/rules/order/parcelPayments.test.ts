import { getComputedParcelPayment, getPaymentMethodAmountUsedInOrder } from './parcelPayments';

test('what was taken off an order later comes back with its fee', () => {
  const payment = { amount: 1000, adjusted_amount: '800', fee: { amount: 20, adjusted_amount: 16 } };
  expect(getComputedParcelPayment(payment)).toMatchObject({
    paymentTotal: 1020,
    adjustedPaymentTotal: 816,
    refundAmount: 204,
    isTotalPaymentAdjusted: true,
  });
});

test.each([
  ['ledra', { credits_to_use: 300 }, { coins: 0, credits: 300 }],
  ['tokara', { points_to_use: '200' }, { coins: 200, credits: 0 }],
  ['COD', { points_to_use: 200 }, { coins: 0, credits: 0 }],
])('a parcel paid by %s', (method, parcelMeta, used) => {
  expect(getPaymentMethodAmountUsedInOrder({ payment: { method, amount: 0 }, parcelMeta })).toEqual(used);
});
