import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { paymentDetailsSlice } from '@/checkout/state/paymentDetailsSlice';
import type { ScreenProps } from '@/core/feature';
import { connectSlices } from '@/core/state/connectSlices';
import { keepPayment } from '@/services/payments/unsettledPayments';
import OrderStatus from './OrderStatus';

jest.mock('@/checkout/components/dates/useOfferedDates', () => ({ useChangedDay: () => undefined }));
jest.mock('@/checkout/state/useSupplierOrder', () => ({ useSupplierOrder: () => ({}) }));
const mockShown = jest.fn();
jest.mock('@/checkout/components/ResultFrame', () => ({
  ResultFrame: ({ description }: { description: string }) => void mockShown(description),
}));

test('a refused order isn’t called unpaid while another order may still be placed', () => {
  const store = connectSlices(paymentDetailsSlice);
  const props = { route: { params: { reference: 'new', error: 'Only 6 left' } }, navigation: {} };
  const show = () =>
    render(
      <Provider store={store}>
        <OrderStatus {...(props as unknown as ScreenProps<'OrderStatus'>)} />
      </Provider>,
    );
  keepPayment('order', { reference: 'new', startedAt: Date.now() });
  show();
  expect(mockShown.mock.lastCall?.[0]).toMatch(/^Only 6 left\n\nWala kang nabayaran/);
  keepPayment('order', { reference: 'at the bank', startedAt: Date.now() });
  show();
  expect(mockShown.mock.lastCall?.[0]).toBe('Only 6 left');
});
