import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { creditChanged } from '@/credit/requests/creditChanged';
import { eServiceTransactionSlice } from '@/eservices/state/eServiceTransactionSlice';
import { showToast } from '@/platform/messages/toast';
import { payOnce } from '@/services/payments/payOnce';
import { keepPayment, unsettledPayments } from '@/services/payments/unsettledPayments';
import { typedSum } from '@/services/payments/useTerms';
import { RequestFailure } from '@/services/requests/requestFailure';
import { sendSignedIn, sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import type { ServicePaymentOutcome } from './servicePayments';
import { services } from './services';

jest.mock('@/platform/storage/files', () => ({}));
jest.mock('@/credit/requests/creditChanged', () => ({ creditChanged: jest.fn() }));
jest.mock('@/rewards/requests/missions', () => ({ missionsChanged: jest.fn() }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/services/requests/sendSignedIn', () => ({ sendSignedIn: jest.fn(), sendWithRawAnswer: jest.fn() }));

connectSlices(eServiceTransactionSlice);

const {
  telco: loads,
  wallets: cashIns,
  billers: bills,
  digital: digitalCodes,
  finance: remittances,
  ledra: creditBills,
} = services;

const answer = (data: object | null) => ({ ok: true, data });
const refusal = (error: object) => ({ code: 400, error: { error } });

test.each([
  ['a load that arrived', loads, { transaction_status: 'SUCCESSFUL' }, 'paid'],
  ['a load on its way', loads, { transaction_status: 'PENDING' }, 'notKnown'],
  ['a load that arrived, in another word', loads, { transaction_status: 'SUCCESS' }, 'paid'],
  ['a load that failed', loads, { transaction_status: 'FAILED' }, 'notPaid'],
  ['a load without a status', loads, {}, undefined],
  ['a load with an unknown status', loads, { transaction_status: 'SETTLING' }, undefined],
  ['a cash-in that may still arrive', cashIns, { status: 'CREDIT_TIMEOUT' }, 'notKnown'],
  ['a cash-in without a status', cashIns, {}, undefined],
  ['a cash-in that arrived, in another word', cashIns, { status: 'SUCCESSFUL' }, 'paid'],
  ['a bill that was paid, in another word', bills, { status: 'COMPLETED' }, 'paid'],
  ['a bill that the biller never got', bills, { status: 'ORDER_NOT_PROCESSED' }, 'notPaid'],
  ['a remittance that has a number', remittances, { order_id: 'R' }, 'paid'],
  ['a remittance that has a number, and another word', remittances, { order_id: 'R', status: 'SUCCESS' }, 'paid'],
  ['a remittance whose request alone was successful', remittances, { status: 'SUCCESS' }, undefined],
  ['a WiFi code that is missing, though the request was successful', digitalCodes, { status: 'SUCCESS' }, undefined],
  ['a remittance on its way', remittances, { order_id: 'R', status: 'PENDING' }, 'notKnown'],
  ['a remittance with an unknown status', remittances, { order_id: 'R', status: 'SETTLING' }, undefined],
])('%s', (_, service, data, standing) => {
  expect(service?.kind.standing(answer(data))).toBe(standing);
});

test.each([
  ['an offline network', loads, refusal({ code: 403, title: 'NETWORK_OFFLINE' }), true],
  ['a used coupon', loads, refusal({ code: 500, message: 'INVALID_VOUCHER' }), true],
  ['an error of the service', loads, refusal({ code: 500 }), false],
  ['an unknown error', loads, { code: 'UPSTREAM' }, false],
  ['a cash-in that the service already has', cashIns, refusal({ code: 'DUPLICATE_ORDER_ID' }), false],
])('an answer is a refusal only if surely nothing was paid: %s', (_, service, said, isRefusal) => {
  expect(service?.kind.isRefusal?.(said)).toBe(isRefusal);
});

test('the code NOT_PAID alone means that nothing was paid, so the payment isn’t looked up', async () => {
  const networkError = { statusCode: 400, message: '', headers: {}, result: { code: 'NOT_PAID' } };
  jest.mocked(sendSignedIn).mockRejectedValue(new RequestFailure({ networkError }));
  const hear = jest.fn();
  const callbacks = { onPaid: hear, onNotPaid: hear, onNotKnown: hear };
  const details = { name: 'Data 99' };
  const request = (reference: string) => loads!.request({}, reference, details);
  const purchase = { terms: typedSum, payee: 'Nena', amount: 99, details, request };
  await payOnce(loads!.kind, purchase, { caller: { callbacks }, setPaying: () => {} });
  expect(hear.mock.calls).toEqual([[expect.objectContaining({ standing: 'notPaid', reason: 'refused' })]]);
  expect(sendWithRawAnswer).not.toHaveBeenCalled();
});

const payment = {
  reference: 'L-1',
  startedAt: 0,
  details: { name: 'Data 99', load: { payload: { sku: 'Data 99' }, phone_number: '9171234567' } },
};
const ended = (outcome: Partial<ServicePaymentOutcome>): ServicePaymentOutcome => ({
  payment,
  isEarlier: false,
  text: 'words',
  standing: 'notKnown',
  ...outcome,
});
const arrived = answer({ transaction_status: 'SUCCESSFUL' });

test.each([
  ['says that there is none', { success: true, data: null }, undefined],
  ['could not look', { success: false, data: null }, answer({})],
  ['says nothing', { data: '' }, answer({})],
])('a payment is missing only if the service says so, and here it %s', async (_, data, found) => {
  jest.mocked(sendWithRawAnswer).mockResolvedValue({ data } as never);
  for (const service of [loads, cashIns, bills]) expect(await service?.kind.lookUp?.(payment)).toEqual(found);
});

test.each([
  ['has none', { success: true, data: {} }, undefined],
  ['could not look', { success: false, data: null }, answer({})],
  ['says nothing', { success: true, data: null }, answer({})],
  ['knows it', { success: true, data: { data: { app_status: 'PENDING' } } }, answer({ status: 'PENDING' })],
  ['has it as done', { success: true, data: { data: { app_status: 'SUCCESS' } } }, answer({ status: 'SUCCESSFUL' })],
  ['writes it small', { success: true, data: { data: { app_status: 'Failed' } } }, answer({ status: 'FAILED' })],
])('a remittance is looked up in the store’s history, which %s', async (_, data, found) => {
  jest.mocked(sendWithRawAnswer).mockResolvedValue({ data } as never);
  expect(await remittances?.kind.lookUp?.(payment)).toEqual(found);
});

test('a credit bill that is unknown after a sign-out blocks other bills only for a while', async () => {
  const nameless = { reference: 'C-1', startedAt: Date.now() };
  const lookUpAt = async (startedAt: number) => {
    keepPayment('creditBill', { ...nameless, startedAt });
    await creditBills?.kind.lookUp?.({ ...nameless, startedAt });
    return unsettledPayments('creditBill').length;
  };
  expect([await lookUpAt(Date.now()), await lookUpAt(0)]).toEqual([1, 0]);
});

/** For each result: the status on the screen, and the status that the sale then has in the list of recent sales. */
test.each<[string, Partial<ServicePaymentOutcome>, object, string | undefined]>([
  ['it has arrived', { standing: 'paid', answer: arrived }, { status: 'SUCCESSFUL' }, 'SUCCESSFUL'],
  ['it is on its way', { answer: answer({ transaction_status: 'PENDING' }) }, { status: 'PROCESSING' }, 'PENDING'],
  ['nobody knows the result', {}, { status: 'PROCESSING', message: 'words' }, 'PROGRESS'],
  [
    'the service doesn’t have it',
    { isMissing: true },
    { status: 'ORDER_NOT_PROCESSED', errorMessage: 'words', retry: true },
    undefined,
  ],
  [
    'the owner has just proved it',
    { answer: arrived, isProved: true },
    { status: 'PROCESSING', isFromRiskAuth: true },
    'PROGRESS',
  ],
  [
    'it was refused, and may be tried again',
    {
      standing: 'notPaid',
      reason: 'refused',
      refusal: refusal({ code: 400, message: 'Busy', title: 'Wait', retry: '1' }),
    },
    { status: 'FAILURE', errorMessage: 'Busy', errorTitle: 'Wait', retry: true },
    undefined,
  ],
  ['it was rejected', { standing: 'notPaid', reason: 'rejected' }, { status: 'FAILURE', retry: false }, undefined],
  [
    'it never left the phone',
    { standing: 'notPaid', reason: 'notSent' },
    { status: 'FAILURE', errorMessage: 'words', retry: true },
    undefined,
  ],
])('what the owner and the log are told of a load if %s', (_, outcome, told, logged) => {
  loads?.request({}, payment.reference, payment.details);
  jest.mocked(creditChanged).mockClear();
  expect(loads?.end(ended(outcome))).toMatchObject({ ...told, client_id: 'L-1' });
  expect(read(eServiceTransactionSlice.selectors.transactions)[0]?.status).toBe(logged);
  // The balance is loaded again even after a refusal, because the coins may have been spent on another phone.
  expect(creditChanged).toHaveBeenCalledTimes(outcome.reason === 'notSent' ? 0 : 1);
});

test.each([
  [{ c_order_id: 'R-7', order_id: '12' }, 'R-7'],
  [{ c_order_id: payment.reference, order_id: '12' }, '12'],
  [{ c_order_id: payment.reference }, undefined],
])('the customer never gets the app’s own reference as the number of a remittance: %j', (data, code) => {
  expect(remittances?.end(ended({ standing: 'paid', answer: answer(data) })).code).toBe(code);
});

test.each([
  ['the service is still at work', answer({ transaction_status: 'PENDING' }), /^Pinoproseso pa ang Data 99/],
  ['no answer has come', undefined, /^Data 99: words$/],
])('a load whose screen is closed is "still being processed" only if the service says so: %s', (_, found, told) => {
  loads?.tellWithoutScreen(ended({ answer: found }));
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(told), expect.anything());
});

test('the result of a payment is told even if a sign-out has removed its name', () => {
  loads?.kind.onSettled(ended({ standing: 'paid', payment: { reference: 'L-1', startedAt: 0 } }));
  expect(showToast).toHaveBeenCalledWith('Natuloy ang bayad mo', expect.anything());
});
