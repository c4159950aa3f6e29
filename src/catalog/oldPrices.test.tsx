import { act, renderHook } from '@testing-library/react-native';
import { use } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import type { ProductRecord } from '@/contract/records/product';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { SelectedProductsContext, SelectedProductsContextProvider } from './components/product/selectedProducts';
import { getRecommendations } from './requests/suggestions/recommendations';
import { recommendationsSlice } from './state/recommendationsSlice';

const soap = { id: 'soap', merchant_id: '1', price: 45 } as ProductRecord;

const open = () => {
  sessionOperations.signIn('token');
  fakeBackEnd(({ body }) => {
    const collection = String(body).includes('soap') ? [{ ...soap, price: 60, is_available: true }] : [];
    return { body: { data: { response: { collection }, get_recommendations_by_field: {} } } };
  });
  return connectSlices(productsSlice, myCartSlice, vouchersSlice, recommendationsSlice);
};

test('after a new start, the deals that the phone has saved get their new prices', async () => {
  open();
  dispatch(productsReducers({ products: [{ ...soap, discountRate: 10 }] }));
  await getRecommendations();
  expect(read(productsSlice.selectors.products).map(({ price }) => price)).toEqual([60]);
});

test('if the saved deals can’t load, the recommendations aren’t loaded again and again', async () => {
  open();
  dispatch(productsReducers({ products: [{ ...soap, id: 'salt', discountRate: 10 }] }));
  fakeBackEnd(({ name }) =>
    name === 'getProductsV2' ? { status: 400 } : { body: { data: { get_recommendations_by_field: {} } } },
  );
  await expect(getRecommendations()).resolves.toBeUndefined();
});

test('a product that was left open over night gets its new price, and keeps its quantity and the order of its packs', async () => {
  const store = open();
  const box = { ...soap, id: 'box', price: 400 };
  const collection = [box, { ...soap, price: 60 }].map((pack) => ({ ...pack, is_available: true }));
  fakeBackEnd(() => ({ body: { data: { response: { collection } } } }));
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(() => use(SelectedProductsContext), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <SelectedProductsContextProvider>{children}</SelectedProductsContextProvider>
      </Provider>
    ),
  });
  act(() => result.current.updateNewSelectedProducts([{ ...soap, max_qty: 9 }, box]));
  act(() => result.current.updateQuantityViaTextInput('soap', 3));
  jest.spyOn(Date.prototype, 'toDateString').mockReturnValue('Tomorrow');
  await act(async () => {
    for (const [, change] of listen.mock.calls) change('active');
    await whenNoRequestRuns();
  });
  expect(result.current.selectedProducts).toMatchObject([{ price: 60, quantity: 3 }, { id: 'box' }]);
});
