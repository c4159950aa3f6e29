import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { screensHistorySlice, updateState } from '@/analytics/state/screensHistorySlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { keyValueStore } from '@/core/keyValueStore';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { myCartSlice, setCartLoading } from '@/goods/state/myCartSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { DeliveryReservationModalListenerWrapper } from './DeliveryReservationModalListener';

jest.mock('./ReserveDeliverySelectionModal', () => ({ ReserveDeliverySelectionModal: () => 'Which day?' }));

test.each([
  ['that has earned a voucher for its checkout is offered no day', { id: '1' }, false],
  ['without one is', null, true],
])('a cart %s, and nobody is asked before that is known', (_, activeTOCCheckoutVoucher, isOffered) => {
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
