import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { setUserAttributes } from '@/analytics/userIdentity';
import { navigate } from '@/core/navigation';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { handleRepeatOrderRedirection, repeatOrderSlice } from '@/orders/state/repeatOrderSlice';
import { CartButton } from './CartButton';

jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/analytics/userIdentity', () => ({ setUserAttributes: jest.fn() }));

const store = connectSlices(myCartSlice, productsSlice, repeatOrderSlice, screensHistorySlice);

const press = () => fireEvent.press(screen.getByRole('button'));

test("shows the cart's total and opens the cart, but asks first if products of an earlier order wait to be added", async () => {
  render(
    <Provider store={store}>
      <CartButton showCartButton />
    </Provider>,
  );
  screen.getByText('Cart ko');
  act(() => void dispatch(addToCart({ soap: cartEntry('soap', 1, { price: 1234.5 }) })));
  screen.getByText('₱1,234');
  expect(setUserAttributes).toHaveBeenLastCalledWith({ attributes: { cart_amount: 1234.5 } });

  press();
  expect(navigate).toHaveBeenCalledWith('Cart', { screen: 'OrderHome' });
  dispatch(handleRepeatOrderRedirection({}));
  press();
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(read(repeatOrderSlice.selectors.all)).toMatchObject({ showRedirectionModal: true, routeToNavigate: 'Cart' });
});
