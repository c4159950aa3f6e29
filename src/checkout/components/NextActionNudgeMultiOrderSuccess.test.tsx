import { render, screen } from '@testing-library/react-native';
import { orderPayments } from '@/checkout/requests/orderPayments';
import { orderPayload } from '@/goods/rules/cart/cartSamples';
import { NextActionNudgeMultiOrderSuccess } from './NextActionNudgeMultiOrderSuccess';

jest.mock('@/checkout/components/success/waysOn', () => ({ onTrackOrder: jest.fn(), startOrderTour: jest.fn() }));
jest.mock('@/checkout/components/success/afterOrder', () => ({ withdrawDeals: jest.fn() }));
jest.mock('@/checkout/components/success/orderReport', () => ({ reportOrders: jest.fn() }));

test.each([
  ['PENDING', /Darating ito sa/],
  ['REJECTED', /Hindi tinanggap/],
])('after an order from several suppliers, the part with the state %s reads %s', (status, expected) => {
  const payloads = [orderPayload([])];
  const response = { id: '7', parcels: [{ parcelId: '1', merchant_id: '1', status }, { parcelId: '2' }] };
  const sent = { standing: 'paid', payment: { reference: 'a', startedAt: 0, details: { payloads, shown: {} } } };
  const { payment } = orderPayments.asAnswered!({ ...sent, answer: { response } } as never);
  render(<NextActionNudgeMultiOrderSuccess orderPayload={payment.details!.payloads} response={response} />);
  expect(screen.getAllByText(/Darating|Hindi tinanggap/)).toHaveLength(1);
  expect(screen.getByText(expected)).toBeTruthy();
});
