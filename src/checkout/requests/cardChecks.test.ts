import { showToast } from '@/platform/messages/toast';
import { unsettledPayments } from '@/services/payments/unsettledPayments';
import { runOperation } from '@/services/requests/runOperation';
import { settleCardChecks, watchCardCheck } from './cardChecks';

jest.mock('@/orders/requests/orderChanged', () => ({ orderChanged: jest.fn() }));
jest.mock('@/services/requests/runOperation', () => ({ runOperation: jest.fn() }));
jest.mock('@/platform/messages/toast', () => ({
  showToast: jest.fn((_, { onRead }) => setTimeout(onRead, 1000)),
}));

test.each([
  ['PAYMENT_PENDING', { told: 0, left: 1 }],
  ['CANCELLED', { told: 1, left: 0 }],
  ['PENDING', { told: 0, left: 0 }],
])('an order whose card was being checked, and whose status is now %s', async (status, expected) => {
  jest.useFakeTimers();
  jest.mocked(showToast).mockClear();
  jest.mocked(runOperation).mockResolvedValue({ response: { id: 'order-1', parcels: [{ status }] } });
  watchCardCheck('order-1');
  await settleCardChecks();
  jest.runAllTimers();
  expect({ told: jest.mocked(showToast).mock.calls.length, left: unsettledPayments('cardCheck').length }).toEqual(
    expected,
  );
});
