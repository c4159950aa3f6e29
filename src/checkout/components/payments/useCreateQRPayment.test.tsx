import { act, renderHook } from '@testing-library/react-native';
import { paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { navigate } from '@/core/navigation';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { unsettledPayments } from '@/services/payments/unsettledPayments';
import { typedSum } from '@/services/payments/useTerms';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useCreateQRPayment } from './useCreateQRPayment';

jest.mock('@/platform/storage/files', () => ({}));
jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));

connectSlices(paymentDetailsSlice);

test('a paid supplier’s receipt shows the service’s own id, and the phone knows the payment by its reference', async () => {
  sessionOperations.signIn('token');
  dispatch(startPurchase({ selectedMerchant: { id: 7, name: 'Kanto Supply' } }));
  fakeBackEnd(({ name }) => ({
    body: { data: name === 'create_payment' ? { payment_id: 'P-1' } : { status: 'SUCCESS' } },
  }));
  const { result } = renderHook(useCreateQRPayment);
  await act(() => result.current.handleQRPayment({ amount: 50, terms: typedSum }));
  await act(whenNoRequestRuns);
  const reference = unsettledPayments('supplier')[0]?.reference;
  expect(navigate).toHaveBeenLastCalledWith('PaymentDetailsStack', {
    screen: 'PaymentSuccess',
    params: expect.objectContaining({ reference, paymentReferenceId: 'P-1' }),
  });
});

test.each([
  [{ data: { status: 'FAILED', error_message: 'Closed today' } }, 'Closed today'],
  [{ data: { status: 'FAILED' }, message: 'Closed today' }, 'Closed today'],
  [{ data: { status: 'FAILED' }, success: true, message: 'Success' }, undefined],
])('after the answer %j, a payment has failed for the reason "%s"', async (body, errorMessage) => {
  sessionOperations.signIn('token');
  dispatch(startPurchase({ selectedMerchant: { id: 10, name: 'Sarado Supply' } }));
  fakeBackEnd(() => ({ body }));
  const { result } = renderHook(useCreateQRPayment);
  await act(() => result.current.handleQRPayment({ amount: 50, terms: typedSum }));
  await act(whenNoRequestRuns);
  expect(navigate).toHaveBeenLastCalledWith('PaymentDetailsStack', {
    screen: 'PaymentError',
    params: expect.objectContaining({ errorMessage }),
  });
});

test.each([
  ['may never have reached the service isn’t', 8, undefined, expect.stringContaining('Hindi pa sigurado')],
  ['the service has accepted is', 9, { body: { data: { payment_id: 'P-9' } } }, undefined],
])('a payment that %s called "on its way"', async (_, id, created, doubt) => {
  jest.useFakeTimers();
  sessionOperations.signIn('token');
  dispatch(startPurchase({ selectedMerchant: { id, name: 'Mabagal Supply' } }));
  fakeBackEnd(({ name }) => (name === 'create_payment' ? created : { body: { data: {} } }));
  const { result } = renderHook(useCreateQRPayment);
  await act(async () => {
    result.current.handleQRPayment({ amount: 50, terms: typedSum });
    await jest.advanceTimersByTimeAsync(20_000);
  });
  expect(navigate).toHaveBeenLastCalledWith('PaymentDetailsStack', {
    screen: 'PaymentProcessing',
    params: expect.objectContaining({ doubt }),
  });
});
