import { checkoutSlice } from '@/checkout/state/checkoutSlice';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { goodsKey } from '@/goods/rules/cart/payloads/orderItems';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { goodsMarkOf, keepPayment, knownPayments } from '@/services/payments/unsettledPayments';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { finishPlacedOrder, orderPayments } from './orderPayments';

test.each([
  ['is the new one', {}, false],
  ['may be an earlier one if the order was sent twice', { isRepeated: true }, true],
])('an order with another price than the requested one %s', (_, sent, isEarlier) => {
  const items = [{ productId: 'soap', quantity: 2, amount: { value: '190.00' } }];
  const details = { payloads: [orderPayload([cartEntry('soap', 2)])], shown: {} };
  const outcome = orderPayments.asAnswered?.({
    standing: 'paid',
    text: '',
    isEarlier: false,
    payment: { reference: 'a', startedAt: 0, details },
    answer: { response: { id: '1', parcels: [{ parcelId: '1', items }] } },
    ...sent,
  } as never);
  expect(outcome).toMatchObject({ isEarlier });
});

test.each([null, { collection: null }])('a store without orders has no such order: %j', async (response) => {
  fakeBackEnd(() => ({ body: { data: { response } } }));
  expect(await orderPayments.lookUp?.({ reference: 'a', startedAt: 0 })).toBeUndefined();
});

test('after a sign-out, the phone learns from the service which goods were ordered', () => {
  const payment = { reference: 'a', startedAt: Date.now(), goodsMark: 'those of a later try' };
  keepPayment('order', payment);
  const gift = { productId: 'salt', quantity: 1, amount: { value: '0.00' } };
  const parcels = [{ merchant_id: '1', items: [{ productId: 'soap', quantity: 2 }, gift] }];
  orderPayments.asAnswered?.({ payment, isEarlier: true, answer: { response: { id: '1', parcels } } } as never);
  const goods = goodsKey([{ merchant_id: '1', product_id: 'soap', quantity: 2 }]);
  expect(knownPayments('order')).toMatchObject([{ goodsMark: goodsMarkOf({ goods }) }]);
});

test('if an order is told again at the next start, goods that were added since then stay in the cart', () => {
  connectSlices(myCartSlice, checkoutSlice);
  const soap = cartEntry('soap', 2);
  const details = { payloads: [orderPayload([soap])], shown: {} };
  const cartAfter = (reference: string, paidAt?: number) => {
    dispatch(addToCart({ soap }));
    finishPlacedOrder({ payment: { reference, startedAt: Date.now(), paidAt, details } });
    return Object.keys(read(myCartSlice.selectors.objProductList));
  };
  expect(cartAfter('new')).toEqual([]);
  expect(cartAfter('known', Date.now())).toEqual(['soap']);
});

test('the goods of a supplier who has refused its part of an order stay in the cart', () => {
  connectSlices(myCartSlice, checkoutSlice);
  const [soap, rice] = [cartEntry('soap', 2), cartEntry('rice', 1)];
  dispatch(addToCart({ soap, rice }));
  const payloads = [orderPayload([soap]), { ...orderPayload([rice]), merchant_id: '2' }];
  const parcels = [
    { parcelId: '1', merchant_id: '1', status: 'PENDING' },
    { parcelId: '2', merchant_id: '2', status: 'REJECTED' },
  ];
  const payment = { reference: 'refused in part', startedAt: Date.now(), details: { payloads, shown: {} } };
  const outcome = { standing: 'paid', isEarlier: false, text: '', payment, answer: { response: { id: '1', parcels } } };
  const told = orderPayments.asAnswered!(outcome as never);
  expect(told.payment.details?.payloads).toHaveLength(1);
  finishPlacedOrder(told);
  expect(Object.keys(read(myCartSlice.selectors.objProductList))).toEqual(['rice']);
});
