import { renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ProductRecord } from '@/contract/records/product';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { repeatOrderSlice } from '@/orders/state/repeatOrderSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { usePreviousProducts } from './usePreviousProducts';

test('the products of an earlier order have the prices of today', async () => {
  sessionOperations.signIn('token');
  const store = connectSlices(productsSlice, vouchersSlice, featureFlagsSlice, myCartSlice, repeatOrderSlice);
  const product = { id: 'a', merchant_id: '1', is_available: true, max_qty: 9 };
  store.dispatch(productsReducers({ products: [{ ...product, price: 48 } as unknown as ProductRecord] }));
  fakeBackEnd(() => ({ body: { data: { response: { collection: [{ ...product, price: 70 }] } } } }));
  const ids = ['a'];
  const { result } = renderHook(() => usePreviousProducts(ids), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.rows.map(({ productInfo }) => productInfo.price)).toEqual([70]));
});
