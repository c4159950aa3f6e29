import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import type { ProductRecord } from '@/contract/records/product';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { addToCart, myCartSlice, purgeCart } from '@/goods/state/myCartSlice';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { productQuantitySlice } from '@/goods/state/productQuantitySlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { QuickAddToCartUI } from './QuickAddToCartUI';

jest.mock('@/ui/overlays/Toast', () => ({ Toast: jest.fn() }));

const store = connectSlices(
  contentCardsSlice,
  featureFlagsSlice,
  myCartSlice,
  productCategoriesSlice,
  productQuantitySlice,
  screensHistorySlice,
  vouchersSlice,
);

const pack = (id: string, more: Partial<ProductRecord> = {}): ProductRecord => ({
  id,
  merchant_id: '1',
  display_name: 'Noodles',
  format: id,
  price: 10,
  max_qty: 24,
  is_available: 1,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
  ...more,
});
const sheet = (product: ProductRecord, onClose = jest.fn()) => (
  <Provider store={store}>
    <QuickAddToCartUI
      product={product}
      onClose={onClose}
      isAlreadyInCart={Boolean(read(myCartSlice.selectors.objProductList)[product.id])}
    />
  </Provider>
);
const show = (product: ProductRecord, onClose = jest.fn()) => {
  render(sheet(product, onClose));
  return onClose;
};
const inCart = () =>
  Object.entries(read(myCartSlice.selectors.objProductList)).map(([id, { quantity }]) => [id, quantity]);
const save = async () => {
  fireEvent.press(screen.getByTestId('quick-add'));
  await act(whenNoRequestRuns);
};

beforeEach(() => void dispatch(purgeCart()));

test('several packs are added together, each with at least its minimum and at most its maximum', async () => {
  const onClose = show({ ...pack('piece'), wholesaleItems: [pack('box', { min_qty: 6 })] });
  expect(screen.getByTestId('quick-add')).toBeDisabled();
  fireEvent.changeText(screen.getAllByLabelText('Dami')[0]!, '30');
  fireEvent.press(screen.getByTestId('quick-add-plus-1'));
  await save();
  expect(inCart()).toEqual([
    ['piece', 24],
    ['box', 6],
  ]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("a pack in the cart that has sold out doesn't stop another pack from being added", async () => {
  dispatch(addToCart({ box: cartEntry('box', 1) }));
  show({ ...pack('piece'), wholesaleItems: [pack('box', { max_qty: 0, is_available: 0 })] });
  fireEvent.press(screen.getByTestId('quick-add-plus-0'));
  await save();
  expect(inCart()).toEqual([
    ['box', 1],
    ['piece', 1],
  ]);
});

test('the chosen packs have their current price, even if a deal has just ended', async () => {
  const { rerender } = render(sheet(pack('piece', { discountRate: 10 })));
  fireEvent.press(screen.getByTestId('quick-add-plus-0'));
  expect(screen.getByTestId('quick-add')).toHaveTextContent(/₱18.00/);
  rerender(sheet(pack('piece')));
  expect(screen.getByTestId('quick-add')).toHaveTextContent(/₱20.00/);
  await save();
  expect(read(myCartSlice.selectors.objProductList).piece?.amount).toBe(20);
});

test('the button shows the same sum as the cart, which rounds the price of each line', () => {
  // Each line costs ₱9.975, which the cart rounds to ₱9.98.
  show({
    ...pack('piece', { price: 10.5, discountRate: 5 }),
    wholesaleItems: [pack('box', { price: 10.5, discountRate: 5 })],
  });
  fireEvent.press(screen.getByTestId('quick-add-plus-0'));
  fireEvent.press(screen.getByTestId('quick-add-plus-1'));
  expect(screen.getByTestId('quick-add')).toHaveTextContent(/₱19.96/);
});

test('the sum on the button has the same discounts as the prices above it, also that of a deal of the cart', () => {
  show(pack('piece', { price: 100, discountRate: 10, discountFromSku: 10, discountFromCRP: 3 }));
  expect(screen.getByText('₱87.00')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('quick-add-plus-0'));
  expect(screen.getByTestId('quick-add')).toHaveTextContent(/₱174.00/);
});

test("a quantity below the minimum can't be added, and the sheet says why", () => {
  show({ ...pack('piece', { min_qty: 6 }), wholesaleItems: [pack('box')] });
  fireEvent.changeText(screen.getAllByLabelText('Dami')[0]!, '5');
  expect(screen.getByTestId('quick-add')).toBeDisabled();
  expect(screen.getByText('Hindi bababa sa 6 ang puwedeng i-order.')).toBeTruthy();
});

test('a quantity in the cart can be changed here, but only the cart can remove the product', async () => {
  dispatch(addToCart({ piece: cartEntry('piece', 2) }));
  show(pack('piece'));
  const field = screen.getByLabelText('Dami');
  fireEvent.changeText(field, '0');
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('2');
  fireEvent.press(screen.getByTestId('quick-add-minus-0'));
  expect(screen.getByTestId('quick-add-minus-0')).toBeDisabled();
  await save();
  expect(inCart()).toEqual([['piece', 1]]);
});

test('each press counts, even if a busy phone handles several before it draws again', async () => {
  dispatch(addToCart({ piece: cartEntry('piece', 2) }));
  show({ ...pack('piece'), wholesaleItems: [pack('box')] });
  const [less, more] = [screen.getByTestId('quick-add-minus-0'), screen.getByTestId('quick-add-plus-1')];
  act(() => {
    for (const button of [less, less, more, more]) fireEvent.press(button);
  });
  await save();
  expect(inCart()).toEqual([
    ['piece', 1],
    ['box', 2],
  ]);
});
