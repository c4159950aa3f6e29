import {
  checkoutSlice,
  dealChosenFor,
  setSelectedTOCId,
  setSelectedTOCMerchantId,
} from '@/checkout/state/checkoutSlice';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { addToCart, myCartSlice, setReservedDeliveryDate } from '@/goods/state/myCartSlice';
import { orderChanged } from '@/orders/requests/orderChanged';
import { finishOrder } from './finishOrder';

jest.mock('@/orders/requests/orderChanged', () => ({ orderChanged: jest.fn() }));

connectSlices(myCartSlice, checkoutSlice);

test('the ordered goods and their reserved date leave the cart, and goods of other suppliers stay', () => {
  const rice = cartEntry('rice', 1);
  dispatch(addToCart({ soap: cartEntry('soap', 1), soap_bundle: cartEntry('soap_bundle', 1), rice }));

  const reserve = (merchantID: string) => dispatch(setReservedDeliveryDate({ merchantID } as never));
  reserve('2');
  dispatch(setSelectedTOCId('-1'));
  dispatch(setSelectedTOCMerchantId('1'));
  expect([read(dealChosenFor('1')), read(dealChosenFor('2'))]).toEqual(['-1', '']);
  finishOrder({ merchantIds: ['1'], lines: [{ productId: 'soap', quantity: 1 }, { productId: 'soap_bundle' }] });
  expect(read(myCartSlice.selectors.all)).toMatchObject({
    objProductList: { rice },
    checkoutMerchantIds: ['1'],
    reservedDeliveryDates: { merchantID: '2' },
  });
  expect(Object.keys(read(myCartSlice.selectors.objProductList))).toEqual(['rice']);
  // The owner's choice of a deal is cleared, so the next order gets the deal that it earns.
  expect(read(checkoutSlice.selectors.selectedTOCVoucherId)).toBe('');
  expect(orderChanged).toHaveBeenCalledTimes(1);

  dispatch(setSelectedTOCId('7'));
  finishOrder({ merchantIds: ['2'], lines: [{ productId: 'rice' }] });
  expect(read(myCartSlice.selectors.reservedDeliveryDates)).toBeNull();
  expect(read(dealChosenFor('1'))).toBe('7');
});

test('if a line was raised after it was ordered, the rest stays in the cart, unless it is below the minimum', () => {
  dispatch(addToCart({ soap: cartEntry('soap', 100), rice: cartEntry('rice', 65, { min_qty: 6 }) }));
  const lines = ['soap', 'rice'].map((productId) => ({ productId, quantity: 60 }));
  finishOrder({ merchantIds: ['1'], lines });
  expect(read(myCartSlice.selectors.objProductList)).toEqual({
    soap: expect.objectContaining({ quantity: 40, amount: 4000 }),
  });
});
