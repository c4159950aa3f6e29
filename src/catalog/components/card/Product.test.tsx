import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Provider } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import type { ProductRecord } from '@/contract/records/product';
import { appEventChannels, subscribeAppEvent } from '@/core/events';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { productQuantitySlice } from '@/goods/state/productQuantitySlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { Product } from './Product';

const store = connectSlices(
  activeMerchantSlice,
  contentCardsSlice,
  featureFlagsSlice,
  myCartSlice,
  productCategoriesSlice,
  productQuantitySlice,
  screensHistorySlice,
  vouchersSlice,
);

const noodles: ProductRecord = {
  id: 'noodles',
  merchant_id: '1',
  display_name: 'Sabawan Chicken Noodles 55 g',
  format: 'box of 24',
  price: 10,
  max_qty: 50,
  is_available: 1,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
};

const show = (product: ProductRecord, onDraw = () => {}) =>
  render(
    <Provider store={store}>
      <Profiler id="card" onRender={onDraw}>
        <Product product={product} />
      </Profiler>
    </Provider>,
  );

test("a card shows how much of its product is in the cart, and isn't redrawn when another product changes", () => {
  const onDraw = jest.fn();
  show(noodles, onDraw);
  expect(screen.getByText('Idagdag')).toBeTruthy();
  onDraw.mockClear();
  act(() => void dispatch(addToCart({ soap: cartEntry('soap', 3) })));
  expect(onDraw).not.toHaveBeenCalled();
  act(() => void dispatch(addToCart({ noodles: cartEntry('noodles', 2) })));
  expect(screen.getByText('2 box sa cart')).toBeTruthy();
  expect(onDraw).toHaveBeenCalled();
});

test("the sheet of a product offers all packs that are still sold, even if the first pack isn't", async () => {
  const packs = ['box', 'case'].map((format) => ({ ...noodles, id: format, format }));
  show({ ...noodles, is_disabled: 1, wholesaleItems: packs });
  fireEvent.press(screen.getByText('Idagdag'));
  await act(whenNoRequestRuns);
  expect(screen.getAllByLabelText('Dami')).toHaveLength(2);
});

test('if a product is out of stock, the first press explains the button, and the next asks for a message', async () => {
  const requests = fakeBackEnd(() => ({ body: { data: { response: { id: '1' } } } }));
  const onAsked = jest.fn();
  const stop = subscribeAppEvent(appEventChannels.ON_NOTIFY_ME_BUTTON_TAP, onAsked);
  show({ ...noodles, id: 'gone', is_available: 0, isTotalOutOfStock: true });
  const tap = () => fireEvent.press(screen.getByText('I-message ako'));

  tap();
  fireEvent.press(screen.getByText('OK'));
  await act(whenNoRequestRuns);
  expect(requests).toHaveLength(0);

  tap();
  await act(whenNoRequestRuns);
  expect(requests.map(({ name, body }) => [name, JSON.parse(String(body)).variables])).toEqual([
    ['backInStock', { productId: 'gone' }],
  ]);
  expect(onAsked).toHaveBeenCalledTimes(1);
  stop();
});
