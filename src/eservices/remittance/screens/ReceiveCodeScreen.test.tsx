import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import ReceiveCodeScreen from './ReceiveCodeScreen';

jest.mock('@/eservices/remittance/components/RemittanceFrame', () => ({
  RemittanceFrame: ({ children }: { children: unknown }) => children,
}));

test('a partner without a form pays out money for the code alone', async () => {
  const store = connectSlices(paymentDetailsSlice);
  const partner = { id: 4, long_name: 'Hatid', short_name: 'Hatid', group_fields: '{}', form_fields: '{}' };
  dispatch(startPurchase({ selectedMerchant: { partner, flow: 'receive', receiveCode: 'CXK-1' } }));
  const navigation = { navigate: jest.fn() };
  const props = { navigation, route: {} } as unknown as ComponentProps<typeof ReceiveCodeScreen>;
  await render(
    <Provider store={store}>
      <ReceiveCodeScreen {...props} />
    </Provider>,
  );
  await fireEvent.press(screen.getByTestId('remittance-code-continue-btn'));
  expect(navigation.navigate).toHaveBeenCalledWith('RemittanceConfirmDetailsScreen');
});
