import { render, screen } from '@testing-library/react-native';
import { orderPayload } from '@/goods/rules/cart/cartSamples';
import { MerchantItem } from './MerchantItem';

jest.mock('@/checkout/components/success/waysOn', () => ({ onTrackOrder: jest.fn() }));

test.each([
  ['PENDING', /Darating ito sa/],
  ['REJECTED', /Nakansela/],
])('after an order from several suppliers, the part with the state %s reads %s', (status, expected) => {
  const deliveryDates = [{ date: 'Jan 5, 2027', selected: true }];
  const response = { id: '7', parcels: [{ parcelId: '1', merchant_id: '1', status }] };
  render(
    <MerchantItem merchantOrderItem={orderPayload([], { merchant_id: '1', deliveryDates })} response={response} />,
  );
  expect(screen.getAllByText(/Darating|Nakansela/)).toHaveLength(1);
  expect(screen.getByText(expected)).toBeTruthy();
});
