import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { screensHistorySlice, updateState } from '@/analytics/state/screensHistorySlice';
import { reservationTexts as texts } from '@/checkout/reservationTexts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { keyValueStore } from '@/core/keyValueStore';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import {
  clearCart,
  myCartSlice,
  setCartLoading,
  setReservedDeliveryDate,
  updateProductCart,
} from '@/goods/state/myCartSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import {
  DeliveryReservationModalListener,
  DeliveryReservationModalListenerWrapper,
} from './DeliveryReservationModalListener';

jest.mock('./ReservationDialog', () => ({ ReservationDialog: ({ message }: { message: string }) => message }));
jest.mock('./ReserveDeliverySelectionModal', () => ({ ReserveDeliverySelectionModal: () => 'Which day?' }));

test.each([
  ['with a checkout voucher gets no offer to reserve a day', { id: '1' }, false],
  ['without a checkout voucher gets this offer', null, true],
])('a cart %s, and the app waits until this is known', (_, activeTOCCheckoutVoucher, isOffered) => {
  keyValueStore.set(featureFlagKeys.IS_RESERVATION_MODEL_ENABLED, true);
  const store = connectSlices(myCartSlice, screensHistorySlice, vouchersSlice);
  dispatch(updateState({ currentScreen: screenNames.BuyLandingPage }));
  dispatch(updateVouchersState({ isDoneFetching: true }));
  render(
    <Provider store={store}>
      <DeliveryReservationModalListenerWrapper />
    </Provider>,
  );
  expect(screen.toJSON()).toBeNull();
  act(() => {
    dispatch(updateVouchersState({ activeTOCCheckoutVoucher }));
    dispatch(setCartLoading(false));
  });
  expect(screen.toJSON()).toBe(isOffered ? 'Which day?' : null);
});

test.each([
  ['the owner is told that its goods are still in the cart', 2, 2, texts.RESERVED_DELIVERY_SLOT_EXPIRED_DESCRIPTION],
  ['the owner is not told if its goods have left the cart', 2, 0, null],
  ['nothing is said about goods if there were none', 0, 0, texts.CAN_CHOOSE_AGAIN],
])('when a reservation ends at the checkout, %s', (_, before, after, told) => {
  jest.useFakeTimers();
  const store = connectSlices(myCartSlice, screensHistorySlice);
  dispatch(updateState({ currentScreen: screenNames.PaymentActivity }));
  if (before) dispatch(updateProductCart({ soap: cartEntry('soap', before) }));
  const reservedDeliveryDate = { date: '2027-01-05' };
  const [startTime, endTime] = [String(Date.now()), String(Date.now() + 1000)];
  dispatch(setReservedDeliveryDate({ merchantID: '1', reservedDeliveryDate, startTime, endTime }));
  render(
    <Provider store={store}>
      <DeliveryReservationModalListener />
    </Provider>,
  );
  act(() => jest.advanceTimersByTime(1000));
  act(() => {
    if (!after) dispatch(clearCart(['soap']));
    dispatch(updateState({ currentScreen: screenNames.BuyLandingPage }));
  });
  expect(screen.toJSON()).toBe(told);
});
