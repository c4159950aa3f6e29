import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { screensHistorySlice, updateState } from '@/analytics/state/screensHistorySlice';
import { checkoutSlice, setShowCartFlashMessage } from '@/checkout/state/checkoutSlice';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { addToCartWithPopUp } from '@/goods/components/adding/addToCartWithPopUp';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { myCartSlice, purgeCart } from '@/goods/state/myCartSlice';
import { productQuantitySlice } from '@/goods/state/productQuantitySlice';
import { AddToCartPopUp } from './AddToCartPopUp';

const store = connectSlices(myCartSlice, productQuantitySlice, screensHistorySlice, checkoutSlice);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const bundleProducts = [{ id: 'soap' }];
const add = () =>
  act(() =>
    addToCartWithPopUp({
      soap: cartEntry('soap', 2, { format: 'piece' }),
      one: cartEntry('one', 1, { bundleProducts }),
      two: cartEntry('two', 2, { bundleProducts }),
      extra: { ...cartEntry('extra', 1), fromCashbackBundle: true },
    }),
  );
const titles = () => screen.queryAllByText(/ of |Promo/).map(({ props }) => String(props.children).trim());

test('shows all added products for four seconds, or until another screen opens', () => {
  render(
    <Provider store={store}>
      <AddToCartPopUp />
    </Provider>,
  );
  add();
  expect(titles()).toEqual(['Pak! 2 piece of soap', 'Pak! 1 bundle of one', 'Pak! 2 bundles of two', '1 Promo Bundle']);
  act(() => void jest.advanceTimersByTime(4000));
  expect(titles()).toEqual([]);
  act(() => void dispatch(purgeCart()));
  add();
  expect(titles()).toHaveLength(4);
  act(() => void dispatch(updateState({ currentScreen: 'KartActivity' })));
  expect(titles()).toEqual([]);
});

test('a message that waits for the cart hides the products only in the cart', () => {
  dispatch(setShowCartFlashMessage(true));
  const shownOn = (currentScreen: string) => {
    act(() => void dispatch(updateState({ currentScreen })));
    act(() => void dispatch(purgeCart()));
    add();
    return titles().length;
  };
  render(
    <Provider store={store}>
      <AddToCartPopUp />
    </Provider>,
  );
  expect([shownOn('ProductShelf'), shownOn('KartActivity')]).toEqual([4, 0]);
});
