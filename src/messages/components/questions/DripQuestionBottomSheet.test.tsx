import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import type { ProductRecord } from '@/contract/records/product';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { myCartSlice, removeFromCart } from '@/goods/state/myCartSlice';
import { productQuantitySlice } from '@/goods/state/productQuantitySlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { DripQuestionBottomSheet } from './DripQuestionBottomSheet';

const store = connectSlices(
  activeMerchantSlice,
  featureFlagsSlice,
  myCartSlice,
  productQuantitySlice,
  productsSlice,
  screensHistorySlice,
);

const can: ProductRecord = {
  id: 'can',
  merchant_id: '1',
  price: 10,
  quantity: 1,
  max_qty: 50,
  is_available: 1,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
};

const asked = (form: object) => ({ body: { data: { response: { collection: [{ id: 'q', form: [form] }] } } } });

test.each([
  ['fails to load', { status: 503 }],
  ['has an unknown kind', asked({ type: 'DATE', drip_question_options: [{ label: 'A', value: 1 }] })],
  ['has no options', asked({ type: 'MULTI_SELECT', drip_question_options: [] })],
])('if the question %s, the goods still go into the cart, without a pack that has sold out', async (_, answer) => {
  dispatch(removeFromCart({ productId: 'can' }));
  fakeBackEnd(() => answer);
  const sheet = createRef<BottomSheet>();
  const onAdded = jest.fn();
  render(
    <Provider store={store}>
      <DripQuestionBottomSheet
        ref={sheet}
        selectedProducts={[can, { ...can, id: 'case', is_available: 0, max_qty: 0 }]}
        onAdded={onAdded}
      />
    </Provider>,
  );
  act(() => showBottomSheetByRef(sheet));
  await act(whenNoRequestRuns);
  expect(Object.keys(read(myCartSlice.selectors.objProductList))).toEqual(['can']);
  expect(onAdded).toHaveBeenCalledTimes(1);
});
