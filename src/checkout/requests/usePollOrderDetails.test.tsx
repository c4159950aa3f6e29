import { act, renderHook } from '@testing-library/react-native';
import { usePollOrderDetails } from './usePollOrderDetails';

const mockGetOrder = jest.fn();
jest.mock('@/orders/requests/useGetOrder', () => ({ useGetOrder: () => ({ getOrder: mockGetOrder }) }));

const order = (...statuses: string[]) => ({ id: '7', parcels: statuses.map((status) => ({ status })) });
const answer = (...statuses: string[]) => ({ data: { response: order(...statuses) } });

/** Polls for this many milliseconds, and returns what the callbacks got. */
const poll = async (milliseconds: number) => {
  const heard: unknown[] = [];
  const { result } = renderHook(() =>
    usePollOrderDetails({
      onCompleted: (read) => heard.push(['completed', read]),
      onError: (error, read) => heard.push([error ?? 'cancelled', read]),
    }),
  );
  const start = () => result.current.callPollOrderDetails({ variables: { id: '7' } });
  await act(async () => {
    start();
    start();
    await jest.advanceTimersByTimeAsync(milliseconds);
  });
  expect(result.current.pollingOrder).toBe(heard.length === 0);
  return heard;
};

beforeEach(() => {
  jest.useFakeTimers();
  mockGetOrder.mockReset();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['paid', answer('PENDING'), ['completed', order('PENDING')]],
  ['cancelled as a whole', answer('CANCELLED'), ['completed', order('CANCELLED')]],
  ['cancelled in part', answer('PAYMENT_PENDING', 'CANCELLED'), ['cancelled', order('PAYMENT_PENDING', 'CANCELLED')]],
  ['not readable', { error: 'no answer' }, ['no answer', null]],
])('an order that is %s ends the polling at once', async (_, read, expected) => {
  mockGetOrder.mockResolvedValue(read);
  expect(await poll(30_000)).toEqual([expected]);
  expect(mockGetOrder).toHaveBeenCalledTimes(1);
});

test('an order that stays unpaid is read every five seconds, for 25 seconds', async () => {
  mockGetOrder.mockResolvedValue(answer('PAYMENT_PENDING'));
  expect(await poll(24_000)).toEqual([]);
  expect(mockGetOrder).toHaveBeenCalledTimes(5);
  mockGetOrder.mockClear();
  expect(await poll(60_000)).toEqual([['completed', order('PAYMENT_PENDING')]]);
});

test('an answer that comes after the end is ignored', async () => {
  mockGetOrder.mockReturnValue(new Promise((resolve) => setTimeout(() => resolve(answer('PENDING')), 26_000)));
  expect(await poll(30_000)).toEqual([['completed', null]]);
});
