import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { RuleType } from '@/contract/promotions';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { dispatchVouchers } from '@/vouchers/requests/useAsyncDispatchVouchers';
import { useRecommendedProducts } from './useRecommendedProducts';

test('recommended products get a deal that comes after them', async () => {
  sessionOperations.signIn('token');
  const store = connectSlices(productsSlice, vouchersSlice, featureFlagsSlice, recommendationsSlice);
  const row = { recommendation_attribute: 'product', target_attribute: 'screen_name', target_value: 'Search' };
  store.dispatch(
    recommendationsSlice.actions.changeRecommendations({
      recommendations: [{ ...row, id: '1', recommendation_value: "'t'", is_deleted: 0 } as never],
    }),
  );
  const soap = { id: '1', product_template_id: 't', mother_product_id: 'soap', price: 100, is_available: true };
  fakeBackEnd(() => ({ body: { data: { response: { collection: [soap] } } } }));
  const { result } = renderHook(() => useRecommendedProducts('Search'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const prices = () => result.current?.map(({ modifiedPrice }) => modifiedPrice);
  await waitFor(() => expect(prices()).toEqual([100]));
  const deal = { promo_type: 'DISCOUNT', rebate_type: 'PERCENTAGE', rebate_value: 10, status: 'ACTIVE' };
  const times = { display_start_time: '2020-01-01 00:00:00', display_end_time: '2200-01-01 00:00:00' };
  const rules = JSON.stringify([{ rule_type: RuleType.PRODUCT, id: ['soap'] }]);
  act(() => dispatchVouchers({ promotions: [{ id: '1', is_deleted: '0', rules, ...deal, ...times }] }));
  expect(prices()).toEqual([90]);
});
