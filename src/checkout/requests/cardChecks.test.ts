import { showToast } from '@/platform/messages/toast';
import { unsettledPayments } from '@/services/payments/unsettledPayments';
import { runOperation } from '@/services/requests/runOperation';
import { followCardCheck, settleCardChecks, watchCardCheck } from './cardChecks';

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

test('the owner learns that a bank has refused the card while the app stays open', async () => {
  jest.useFakeTimers();
  const tell = jest.mocked(showToast).mockClear();
  const answer = (status: string) =>
    jest.mocked(runOperation).mockResolvedValue({ response: { id: 'order-2', parcels: [{ status }] } });
  answer('PAYMENT_PENDING');
  watchCardCheck('order-2');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(tell).not.toHaveBeenCalled();
  answer('CANCELLED');
  await jest.advanceTimersByTimeAsync(120_000);
  expect(tell).toHaveBeenCalledTimes(1);
});

const after = (wait: number, ...statuses: string[]) =>
  new Promise<object>((resolve) =>
    setTimeout(resolve, wait, { response: { parcels: statuses.map((status) => ({ status })) } }),
  );

test('an order is asked for until the bank has decided, and never twice at once', async () => {
  jest.useFakeTimers();
  const onDecided = jest.fn();
  const ask = jest.mocked(runOperation).mockReset();
  ask
    .mockImplementationOnce(() => after(20_000, 'PAYMENT_PENDING'))
    .mockRejectedValueOnce('no answer')
    .mockResolvedValueOnce({ response: null })
    .mockImplementationOnce(() => after(0))
    .mockImplementation(() => after(0, 'CANCELLED'));
  followCardCheck('order-1', onDecided);
  await jest.advanceTimersByTimeAsync(24_000);
  expect(ask).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(5);
  expect(onDecided.mock.calls).toEqual([[{ parcels: [{ status: 'CANCELLED' }] }]]);
});

test('an answer that comes after the owner has left the bank does nothing', async () => {
  jest.useFakeTimers();
  const onDecided = jest.fn();
  const ask = jest.mocked(runOperation).mockReset();
  ask.mockImplementation(() => after(2000, 'PENDING'));
  const stop = followCardCheck('order-1', onDecided);
  await jest.advanceTimersByTimeAsync(6000);
  stop();
  await jest.advanceTimersByTimeAsync(20_000);
  expect([ask.mock.calls.length, onDecided.mock.calls.length]).toEqual([1, 0]);
});
