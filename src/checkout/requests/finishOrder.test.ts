import { combineReducers, legacy_createStore as createStore } from 'redux';
import { addToCart, myCartSlice, setReservedDeliveryDate } from '@/cart/state/myCartSlice';
import {
  checkoutSlice,
  dealChosenFor,
  setSelectedTOCId,
  setSelectedTOCMerchantId,
} from '@/checkout/state/checkoutSlice';
import { paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { connectStore, dispatch, read } from '@/core/store';
import { orderChanged } from '@/orders/requests/orderChanged';
import { keepPayment, unsettledPayments } from '@/services/payments/unsettledPayments';
import { finishOrder } from './finishOrder';

jest.mock('@/orders/requests/orderChanged', () => ({ orderChanged: jest.fn() }));

const slices = [myCartSlice, paymentDetailsSlice, checkoutSlice];
connectStore(
  createStore(combineReducers(Object.fromEntries(slices.map((slice) => [slice.reducerPath, slice.reducer])))) as never,
);

test('what was ordered leaves the cart with its reserved date, and what other suppliers sell stays', () => {
  const entry = {} as never;
  dispatch(addToCart({ soap: entry, soap_bundle: entry, rice: entry }));
  dispatch(startPurchase({ reference: 'a', merchantId: '1' }));
  keepPayment('order', { reference: 'a', startedAt: 1 });

  const reserve = (merchantID: string) => dispatch(setReservedDeliveryDate({ merchantID } as never));
  reserve('2');
  dispatch(setSelectedTOCId('-1'));
  dispatch(setSelectedTOCMerchantId('1'));
  expect([read(dealChosenFor('1')), read(dealChosenFor('2'))]).toEqual(['-1', '']);
  finishOrder({ merchantIds: ['1'], productIds: ['soap', 'soap_bundle'] });
  expect(read(myCartSlice.selectors.all)).toMatchObject({
    objProductList: { rice: entry },
    checkoutMerchantIds: ['1'],
    reservedDeliveryDates: { merchantID: '2' },
  });
  expect(Object.keys(read(myCartSlice.selectors.objProductList))).toEqual(['rice']);
  // The next order gets the deal that it earns.
  expect(read(checkoutSlice.selectors.selectedTOCVoucherId)).toBe('');
  expect(unsettledPayments('order')).toEqual([]);
  expect(read(paymentDetailsSlice.selectors.selectedMerchantData).reference).toBeUndefined();
  expect(orderChanged).toHaveBeenCalledTimes(1);

  finishOrder({ merchantIds: ['2'], productIds: ['rice'] });
  expect(read(myCartSlice.selectors.reservedDeliveryDates)).toBeNull();
});
