import { act, renderHook } from '@testing-library/react-native';
import { currentPurchase, paymentDetailsSlice } from '@/checkout/state/paymentDetailsSlice';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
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
