import { RUNNING_BILL_ID } from '@/contract/credit';
import { paymentModeCodes } from '@/contract/eServices';
import { storageKeys } from '@/contract/names/storageKeys';
import { NOT_PAID } from '@/contract/payments';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { loadOutstandingBills, usedBankPages } from '@/credit/requests/outstandingBills';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { refreshCoins } from '@/profile/requests/userData';
import { UserContext } from '@/profile/state/userContext';
import { payOnce } from '@/services/payments/payOnce';
import { keepPayment, unsettledPayments } from '@/services/payments/unsettledPayments';
import { typedSum } from '@/services/payments/useTerms';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { billLeftAtBank, creditBills } from './creditBills';

/** The owner agrees to pay once more. */
jest.mock('@/platform/messages/alert', () => ({
  showAlert: (_title: string, _message: string, [yes]: { onPress: () => void }[]) => yes?.onPress(),
}));

// Until the owner signs out, the app asks how open payments have ended.
afterAll(() => sessionOperations.signOut());

const running = { billId: RUNNING_BILL_ID, transactionIds: ['7', '8'] };

test.each([
  ['is still the running bill, with new purchases', running, { id: '-1', credit_transaction_ids: '7,8,12' }, true],
  ['has got its own number meanwhile', running, { id: 31, credit_transaction_ids: [7, 8, 12] }, true],
  ['has its own number and a part of the purchases', running, { id: 31, credit_transaction_ids: [8] }, true],
  ['is a new running bill', running, { id: RUNNING_BILL_ID, credit_transaction_ids: '14' }, false],
  ['has the same number, and no purchases', { billId: 31, transactionIds: ['7'] }, { id: '31' }, true],
  ['has only the same purchase', { billId: 31, transactionIds: ['7'] }, { id: 32, credit_transaction_ids: '7' }, false],
])('only the bill being paid leads to the page of the bank: a bill that %s', (_, paid, bill, isItsOwn) => {
  const details = { bankPage: { checkout_url: 'bank' }, bill: paid };
  keepPayment('creditBill', { reference: 'R', startedAt: Date.now(), details });
  expect(Boolean(billLeftAtBank(bill))).toBe(isItsOwn);
});

test.each([
  ['SUCCESS', 600, []],
  ['PENDING', undefined, ['R']],
])(
  'after a part was paid with the status %s, the phone offers the rest only if nothing is on its way',
  (status, amountLeft, open) => {
    const payment = { reference: 'R', startedAt: Date.now() };
    keepPayment('creditBill', payment);
    const answer = { ok: true, data: { status, amount: '1600', total_paid_amount: '1000' } };
    const told = creditBills.end({ standing: 'notKnown', payment, answer, isEarlier: false, text: '' });
    expect(told.amountLeft).toBe(amountLeft);
    expect(unsettledPayments('creditBill').map(({ reference }) => reference)).toEqual(open);
  },
);

test.each([
  ['is still at work', { status: 'PENDING', total_paid_amount: '0.00' }, '664.06'],
  ['has paid a part', { status: 'SUCCESS', total_paid_amount: '600.00' }, '600.00'],
])('if the service %s, the owner reads the sum of the payment', (_, data, amount) => {
  const payment = { reference: 'R', startedAt: Date.now() };
  const answer = { ok: true, data: { amount: '664.06', ...data } };
  expect(creditBills.end({ standing: 'notKnown', payment, answer, isEarlier: false, text: '' }).amount).toBe(amount);
});

test.each([
  ['COMPLETED_SUCCESS', 'paid'],
  ['COMPLETED_ERROR', 'notPaid'],
])('a payment with the status %s has ended: %s', (status, standing) => {
  expect(creditBills.kind.standing({ ok: true, data: { status } })).toBe(standing);
});

test('a payment isn’t called "on its way" only because the list can’t show its bill', async () => {
  sessionOperations.signIn('token');
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '17');
  fakeBackEnd(() => ({ body: { data: [] } }));
  const details = { name: 'Bill', bill: { billId: RUNNING_BILL_ID } };
  const answer = await creditBills.kind.lookUp?.({ reference: 'R', startedAt: Date.now(), details });
  expect(answer && creditBills.kind.standing(answer)).toBeUndefined();
  expect(answer).toBeDefined();
});

test('a bill that was paid by a second payment doesn’t show that the first one was made', async () => {
  sessionOperations.signIn('token');
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '17');
  fakeBackEnd(() => ({ body: { data: [] } }));
  const first = { reference: 'R', startedAt: 0, details: { name: 'Bill', bill: { billId: 7 } }, isOvertaken: true };
  expect(await creditBills.kind.lookUp?.(first)).toBeUndefined();
});

type Refused = Readonly<Record<string, string | boolean>>;

test.each([
  ['it was paid on another phone', 1000, 1000, {}, 'notPaid'],
  ['this payment has cleared it', 1000, 400, {}, 'paid'],
  ['this payment has cleared it, and the phone had an old count', 1000, 1100, {}, 'paid'],
  ['this payment has cleared it, and the app has counted again since', 1000, 400, { isRecounted: true }, 'paid'],
  ['an earlier attempt has cleared it, and its answer was lost', 400, 400, { isSecond: true }, 'paid'],
  ['it was paid with coins, so no page of a bank has opened', 1000, 400, { payment_mode: 'BANK' }, 'notPaid'],
  ['an earlier attempt has cleared it', 400, 400, { payment_mode: 'BANK', isSecond: true, code: NOT_PAID }, 'paid'],
])('a bill is gone after a refusal: %s', async (payee, before, coinsLeft, more, standing) => {
  const { isRecounted, isSecond, code = 'E-7', payment_mode = paymentModeCodes.TOKARA }: Refused = more;
  connectSlices(outstandingBillsSlice);
  sessionOperations.signIn('token');
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '17');
  UserContext.update({ profileDetails: { points: before } });
  let isGone = false;
  fakeBackEnd(async ({ name }) => {
    if (name.endsWith('get-credit-info-list')) return { body: { data: isGone ? [] : [{ id: 7 }] } };
    if (!/clear-credit|initiate-payment/.test(name)) return { body: { data: { response: { points: coinsLeft } } } };
    isGone = true;
    if (isRecounted) await refreshCoins();
    return { status: 400, body: { code, message: 'No' } };
  });
  const details = { name: 'Bill', bill: { billId: 7 } };
  const body = { bill_id: 7, payment_mode };
  const purchase = {
    terms: typedSum,
    payee,
    amount: 600,
    details,
    request: (reference: string) => creditBills.request(body, reference, details),
  };
  if (isSecond) keepPayment('creditBill', { ...purchase, reference: payee, startedAt: Date.now() });
  const hear = jest.fn();
  const callbacks = { onPaid: hear, onNotPaid: hear, onNotKnown: hear };
  await payOnce(creditBills.kind, purchase, { caller: { callbacks }, setPaying: () => {} });
  expect(hear.mock.calls).toEqual([[expect.objectContaining({ standing })]]);
});

test('a bill that was paid on a bank’s page isn’t paid again, even if that page has failed', async () => {
  connectSlices(outstandingBillsSlice);
  sessionOperations.signIn('token');
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '17');
  const data = { payment_service_resp: { payment_payload: { checkout_url: 'bank' } } };
  let bills = [{ id: 7, status: 'ACTIVE' }];
  const sent = fakeBackEnd(({ name }) => ({ body: { data: name.endsWith('get-credit-info-list') ? bills : data } }));
  const details = { name: 'Bill', bill: { billId: 7 } };
  const request = (reference: string) => creditBills.request({ bill_id: 7 }, reference, details);
  const purchase = { terms: typedSum, payee: 'Bill', amount: 600, details, request };
  const onNotKnown = jest.fn((outcome) => void creditBills.end(outcome));
  const onPaid = jest.fn();
  const callbacks = { onPaid, onNotPaid: jest.fn(), onNotKnown };
  const pay = () => payOnce(creditBills.kind, purchase, { caller: { callbacks }, setPaying: () => {} });
  await pay();
  usedBankPages.add('7');
  bills = [];
  await pay();
  expect(sent.filter(({ name }) => name.endsWith('initiate-payment')).length).toBe(1);
  expect(onPaid).toHaveBeenCalledTimes(1);
});

test.each([
  [5, 'left at', 'old', true, 'old'],
  [15, 'left at', 'new', false, expect.not.stringMatching('old')],
  [5, 'refused by', 'new', false, expect.not.stringMatching('old')],
  [5, 'checked and refused by', 'new', false, expect.not.stringMatching('old')],
])('%i minutes after a payment was %s a bank, its bill is paid on the %s page', async (...given) => {
  const [minutes, end, page, isSignedInAgain, reference] = given;
  const signIn = () => {
    sessionOperations.signIn('token');
    keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '17');
  };
  signIn();
  const details = { name: 'Bill', bill: { billId: 7 } };
  const payment = { reference: 'old', startedAt: Date.now() - minutes * 60_000, payee: 'Bill', details };
  const data = { payment_service_resp: { payment_payload: { checkout_url: 'bank' } } };
  creditBills.end({ standing: 'notKnown', payment, answer: { ok: true, data }, isEarlier: false, text: '' });
  expect(billLeftAtBank({ id: 7, status: 'PAYMENT_CONFIRMATION_PENDING' })).toBeDefined();
  if (end === 'refused by') usedBankPages.add('7');
  if (end === 'checked and refused by') {
    connectSlices(outstandingBillsSlice);
    fakeBackEnd(() => ({ body: { data: [{ id: 7, status: 'PAYMENT_CONFIRMATION_PENDING' }] } }));
    await loadOutstandingBills();
  }
  expect(Boolean(billLeftAtBank({ id: 7, status: 'ACTIVE' }))).toBe(page === 'old');
  if (isSignedInAgain) {
    sessionOperations.signOut();
    signIn();
  }

  fakeBackEnd(() => ({ body: { data: [{ id: 7, status: 'ACTIVE' }] } }));
  const request = jest.fn((reference: string) => creditBills.request({ bill_id: 7 }, reference, details));
  const callbacks = { onPaid: jest.fn(), onNotPaid: jest.fn(), onNotKnown: jest.fn() };
  const purchase = { terms: typedSum, payee: 'Bill', amount: 600, details, request };
  await payOnce(creditBills.kind, purchase, { caller: { callbacks }, setPaying: () => {} });
  expect(request.mock.calls).toEqual([[reference]]);
});
