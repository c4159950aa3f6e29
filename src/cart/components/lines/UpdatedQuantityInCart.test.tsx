import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { uiTexts } from '@/ui/texts';
import { UpdatedQuantityInCart } from './UpdatedQuantityInCart';

const store = connectSlices(myCartSlice, productsSlice);
const { objProductList } = myCartSlice.selectors;

const Line = () => {
  const item = useSelector(objProductList).milk!;
  return <UpdatedQuantityInCart item={item} quantity={item.quantity} />;
};

const sold = { max_qty: 14, is_available: 1, isHide: '0', IsAvailableFromHidePromo: 1 } as const;

test.each([
  ['each press counts', '', 4],
  ['presses count from a typed number', '10', 13],
  ['presses stop at the maximum', '12', 14],
])('%s, even if a busy phone handles several before it draws again', (_, typed, expected) => {
  const quantities: unknown[] = [];
  dispatch(addToCart({ milk: cartEntry('milk', 1, sold) }));
  const stop = store.subscribe(() => quantities.push(read(objProductList).milk?.quantity));
  render(
    <Provider store={store}>
      <Line />
    </Provider>,
  );
  act(() => {
    if (typed) fireEvent.changeText(screen.getByLabelText(uiTexts.QUANTITY), typed);
    for (let press = 0; press < 3; press++) fireEvent.press(screen.getByLabelText(uiTexts.MORE));
  });
  stop();
  expect(quantities.at(-1)).toBe(expected);
  expect(quantities).not.toContain(15);
});
