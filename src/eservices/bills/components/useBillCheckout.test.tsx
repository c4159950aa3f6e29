import { act, renderHook } from '@testing-library/react-native';
import { currentPurchase, paymentDetailsSlice } from '@/checkout/state/paymentDetailsSlice';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { billTexts as texts } from '@/eservices/bills/texts';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';
import { useBillCheckout } from './useBillCheckout';

jest.mock('@/eservices/requests/useSpendable', () => ({ useSpendable: () => 1000 }));

const checked = { body: { data: {} } };
const held = { status: 402, headers: { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': 'risk-1' } };

test.each([
  ['without a token', [checked]],
  ['after the owner has verified it', [held, checked]],
])('a bill that its biller has checked %s leads on', async (_, answers) => {
  connectSlices(paymentDetailsSlice, transactionSlice);
  const requests = fakeBackEnd(() => answers.shift());
  const navigate = jest.fn();
  const purchase = { selectedMerchant: { id: 3, pre_paid_validation: 1 } };
  const { result } = renderHook(() => useBillCheckout(purchase, [], { navigate } as never));
  await act(async () => result.current.checkOut());
  await act(whenNoRequestRuns);
  await act(async () => dispatch(transaction({ isTransactionAuthorized: true })));
  await act(whenNoRequestRuns);
  expect(navigate.mock.calls).toEqual([['BillsSendReceipt', expect.anything()]]);
  // The payment has the id under which the bill was checked.
  const { client_id } = JSON.parse(String(requests.at(-1)?.body));
  expect(currentPurchase()).toMatchObject({ reference: client_id, selectedMerchant: { client_id } });
});

const noAccount = 'No such account';

test.each([
  [noAccount, { status: 400, body: { status: 'IC_ERROR', error: noAccount } }],
  [noAccount, { status: 400, body: { status: 'IC_ERROR', error: noAccount, message: 'Validation failed' } }],
  [noAccount, { status: 400, body: { message: noAccount } }],
  [noAccount, { status: 422, body: { errors: [{ message: noAccount }] } }],
  [noAccount, { body: { success: false, message: noAccount } }],
  [texts.BILLER_ERROR_MESSAGE, { status: 400, body: { status: 'IC_BILLER_ERROR', error: 'E_12' } }],
  [envConfig.DEFAULT_ERROR_MESSAGE, { status: 400, body: { status: 'IC_ERROR' } }],
  [envConfig.DEFAULT_ERROR_MESSAGE, { status: 503, body: { message: 'No route to host' } }],
  [envConfig.DEFAULT_NO_NETWORK_MESSAGE, undefined],
])('the owner reads "%s" after the biller’s answer %j', async (message, answer) => {
  fakeBackEnd(() => answer);
  const purchase = { selectedMerchant: { id: 3, pre_paid_validation: 1 } };
  const { result } = renderHook(() => useBillCheckout(purchase, [], {} as never));
  await act(async () => result.current.checkOut());
  await act(whenNoRequestRuns);
  expect(result.current.problem?.message).toBe(message);
});
