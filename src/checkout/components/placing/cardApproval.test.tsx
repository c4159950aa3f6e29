import { act, renderHook } from '@testing-library/react-native';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { OrderOutcome } from '@/checkout/requests/orderPayments';
import { paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { showToast } from '@/platform/messages/toast';
import { isPaymentRunning } from '@/services/payments/paymentsOut';
import { resultLeft, resultRead } from '@/services/payments/unreadResults';
import { keepPayment, unsettledPayments } from '@/services/payments/unsettledPayments';
import { useCardApproval } from './useCardApproval';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
const mockGetOrder = jest.fn();
jest.mock('@/orders/requests/useGetOrder', () => ({ useGetOrder: () => ({ getOrder: mockGetOrder }) }));
const mockNavigate = jest.fn();
jest.mock('@/core/navigation', () => ({ navigate: (...given: unknown[]) => mockNavigate(...given) }));
const mockToast = jest.fn();
jest.mock('@/ui/overlays/Toast', () => ({ Toast: ({ message }: { message: string }) => mockToast(message) }));
const mockFinish = jest.fn();
jest.mock('@/checkout/requests/orderPayments', () => ({
  ...jest.requireActual('@/checkout/requests/orderPayments'),
  finishPlacedOrder: () => mockFinish(),
}));
const mockWatch = jest.fn();
const mockFollow = jest.fn();
jest.mock('@/checkout/requests/cardChecks', () => ({
  watchCardCheck: (id: string) => mockWatch(id),
  followCardCheck: (...given: unknown[]) => mockFollow(...given),
}));

const answer = (...statuses: string[]) => ({
  data: { response: { id: '7', parcels: statuses.map((status) => ({ status })) } },
});
const sent = { standing: 'notKnown', payment: { reference: 'a' }, answer: { response: { id: '7' } } } as OrderOutcome;
const placed = { screen: 'Cart', isFinished: true, toast: '' };
const beingChecked = { ...placed, toast: texts.CARD_PAYMENT_BEING_CHECKED };
const failed = { screen: 'OrderStatus', isFinished: false, toast: '' };
const notKnown = { screen: undefined, isFinished: false, toast: '' };

beforeEach(() => {
  jest.clearAllMocks();
  connectSlices(paymentDetailsSlice);
  dispatch(startPurchase({ creditCardInfo: { bankProviderURL: 'https://bank.example' } as never }));
});
afterEach(() => jest.useRealTimers());

test.each([
  ['agreed, and the order is paid', 'onVerified', answer('PENDING'), placed],
  ['agreed, but the order is cancelled', 'onVerified', answer('CANCELLED'), failed],
  ['agreed, but a part is cancelled', 'onVerified', answer('PAYMENT_PENDING', 'CANCELLED'), failed],
  ['agreed, but the supplier has cancelled a part', 'onVerified', answer('PENDING', 'CANCELLED'), placed],
  ['agreed, and the order waits for too long', 'onVerified', answer('PAYMENT_PENDING'), beingChecked],
  ['agreed, and the order cannot be read', 'onVerified', { error: 'no answer' }, beingChecked],
  ['left, but the order is paid', 'onNotVerified', answer('PENDING'), placed],
  ['left, and the order is not paid', 'onNotVerified', answer('PAYMENT_PENDING'), failed],
  ['left, and the order cannot be read', 'onNotVerified', { error: 'no answer' }, notKnown],
] as const)('after the page of the bank was %s', async (_, end, read, expected) => {
  jest.useFakeTimers();
  mockGetOrder.mockResolvedValue(read);
  const onNotKnown = jest.fn();
  keepPayment('order', { reference: 'a', startedAt: 1 });
  const { result, unmount } = renderHook(() => useCardApproval({ onNotKnown }));
  await act(async () => result.current.ask(sent));
  expect(isPaymentRunning()).toBe(true);
  await act(async () => {
    result.current[end]();
    await jest.advanceTimersByTimeAsync(26_000);
  });
  expect({
    screen: mockNavigate.mock.calls.at(-1)?.[0],
    isFinished: mockFinish.mock.calls.length === 1,
    toast: mockToast.mock.calls.join(),
  }).toEqual(expected);
  resultRead('a');
  if (expected.isFinished) expect(unsettledPayments('order')).toEqual([]);
  expect(onNotKnown).toHaveBeenCalledTimes(expected === notKnown ? 1 : 0);
  expect(mockWatch).toHaveBeenCalledTimes(expected === beingChecked ? 1 : 0);
  unmount();
  expect(isPaymentRunning()).toBe(false);
});

test.each([
  ['agreed', answer('PENDING'), 'Cart'],
  ['refused', answer('CANCELLED'), 'OrderStatus'],
])('the page of the bank closes as soon as the order shows that the bank has %s', async (_, { data }, screen) => {
  const stop = jest.fn();
  mockFollow.mockReturnValue(stop);
  const { result } = renderHook(() => useCardApproval({ onNotKnown: jest.fn() }));
  await act(async () => result.current.ask(sent));
  const [id, onDecided] = mockFollow.mock.calls[0];
  act(() => onDecided(data.response));
  expect([id, mockNavigate.mock.calls.at(-1)?.[0], result.current.bankPage]).toEqual(['7', screen, undefined]);
  expect(mockFollow).toHaveBeenCalledTimes(1);
  expect(stop).toHaveBeenCalledTimes(1);
});

test('an owner who leaves the page of the bank too early is not told that it has refused, and learns its decision', async () => {
  mockGetOrder.mockResolvedValue(answer('PAYMENT_PENDING'));
  const { result } = renderHook(() => useCardApproval({ onNotKnown: jest.fn() }));
  await act(async () => result.current.ask(sent));
  await act(async () => result.current.onNotVerified());
  const [screen, { error, waitForBank }] = mockNavigate.mock.lastCall;
  expect([screen, error, result.current.bankPage]).toEqual(['OrderStatus', undefined, undefined]);
  waitForBank();
  const [id, onDecided] = mockFollow.mock.lastCall;
  act(() => onDecided(answer('PENDING').data.response));
  expect([id, mockNavigate.mock.lastCall[0], mockFinish.mock.calls.length]).toEqual(['7', 'Cart', 1]);
});

test('an owner who leaves the result at once is told that the order was placed', async () => {
  mockGetOrder.mockResolvedValue(answer('PENDING'));
  const { result } = renderHook(() => useCardApproval({ onNotKnown: jest.fn() }));
  await act(async () => result.current.ask({ ...sent, payment: { reference: 'a', startedAt: 1, paidAt: 2 } }));
  await act(async () => result.current.onVerified());
  resultLeft('a');
  expect(showToast).toHaveBeenCalledWith(texts.ORDER_WAS_PLACED, expect.anything());
});

test('if the bank has no page for the owner, the app asks for the order at once', async () => {
  dispatch(startPurchase({}));
  mockGetOrder.mockResolvedValue(answer('PENDING'));
  const { result } = renderHook(() => useCardApproval({ onNotKnown: jest.fn() }));
  act(() => result.current.ask(sent));
  await act(async () => {});
  expect(mockFinish).toHaveBeenCalledTimes(1);
});
