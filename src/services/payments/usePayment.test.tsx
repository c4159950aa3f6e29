import { act, renderHook } from '@testing-library/react-native';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { connectStore, dispatch } from '@/core/state/store';
import * as network from '@/platform/device/network';
import { fakeBackEnd, whenQuiet } from '@/services/requests/fakeBackEnd';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';
import type { PaymentKind, PaymentOutcome } from './paymentKind';
import { settlePayments } from './payOnce';
import { isPaidTo, keepPayment, unsettledPayments } from './unsettledPayments';
import { usePayment } from './usePayment';

const standings = { DONE: 'paid', FAILED: 'notPaid', PENDING: 'notKnown' } as const;

interface Answer {
  data?: { status: keyof typeof standings } | null;
}

const onSettled = jest.fn();
const lookUp = jest.fn<Promise<Answer | undefined>, [{ reference: string }]>();
const loads: PaymentKind<Answer> = {
  name: 'load',
  standing: ({ data }) => (({ DONE: 'paid', FAILED: 'notPaid' }) as const)[String(data!.status)] ?? 'notKnown',
  isRefusal: ({ code }) => code === 'NO_STOCK',
  lookUp,
  onSettled,
};

const purchase = {
  payee: '0917 load 50',
  amount: 50,
  request: (reference: string) => ({ baseURL: envConfig.TELCO_API_BASE_URL, path: 'load', data: { reference } }),
};
const order = {
  ...purchase,
  request: (reference: string) => ({
    query: 'mutation order { response: order }',
    variables: { reference },
    location: 'ORDER',
  }),
};

/** A screen with the hook, and what it has heard. */
const screen = (kind = loads) => {
  const heard: string[] = [];
  const answers: (Answer | undefined)[] = [];
  const hear = ({ standing, reason, isEarlier, answer }: PaymentOutcome<Answer, undefined>) => {
    heard.push([reason ?? standing, isEarlier && 'before'].filter(Boolean).join(' '));
    answers.push(answer);
  };
  const { result, unmount } = renderHook(() => usePayment(kind, { onPaid: hear, onNotPaid: hear, onNotKnown: hear }));
  return { heard, answers, unmount, pay: (what = purchase) => act(async () => void result.current.pay(what)), result };
};

const settle = () => act(whenQuiet);
/** The guard stays up for a second. */
const later = () => act(() => new Promise((resolve) => setTimeout(resolve, 1050)));

const done = { body: { data: { status: 'DONE' } } };
const accepted = { body: { data: {} } };
type Reply = ReturnType<Parameters<typeof fakeBackEnd>[0]>;

/** The references under which payments have arrived. */
const serve = (answer: (count: number) => Reply) => {
  const arrived: string[] = [];
  fakeBackEnd(({ name, body }) => {
    if (name !== 'load' && name !== 'order') return accepted;
    const { reference, variables } = JSON.parse(body as string);
    return answer(arrived.push(reference ?? variables.reference));
  });
  return arrived;
};

connectStore(createStore(combineReducers({ transactionReducer: transactionSlice.reducer })));
beforeEach(() => {
  sessionOperations.signOut();
  sessionOperations.signIn('token');
  saveTokens({ accessToken: 'token', refreshToken: 'renew' });
  keyValueStore.deleteItem(storageKeys.UNSETTLED_PAYMENTS);
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, 'rosa');
  lookUp.mockReset();
  onSettled.mockReset();
});

const graphqlError = (code: string) => ({ body: { data: null, errors: [{ message: 'No', code }] } });

test.each([
  ['an answer that says so', purchase, done, 'paid'],
  ['one that says that it failed', purchase, { body: { data: { status: 'FAILED' } } }, 'failed'],
  ['one that is still being made', purchase, { body: { data: { status: 'PENDING' } } }, 'notKnown'],
  ['an answer of nothing', purchase, { body: { data: null } }, 'notKnown'],
  ['a service that says no success', purchase, { body: { success: false, data: { status: 'DONE' } } }, 'notKnown'],
  ['a known refusal', purchase, { status: 400, body: { code: 'NO_STOCK', message: 'None left' } }, 'refused'],
  ['an unknown refusal', purchase, { status: 400, body: { code: 'E-7' } }, 'notKnown'],
  ['a page of a gateway', purchase, { status: 400, body: '<html>' }, 'notKnown'],
  ['such a page in place of an answer', purchase, { body: '<html>' }, 'notKnown'],
  ['the risk check', purchase, { status: 400, headers: { 'x-risk-state': 'REJECT' } }, 'rejected'],
  ['a fault of the service', purchase, { status: 500 }, 'notKnown'],
  ['no answer', purchase, undefined, 'notKnown'],
  ['a refused sign-in', purchase, { status: 403 }, 'notSent'],
  ['an order', order, { body: { data: { data: { status: 'DONE' } } } }, 'paid'],
  ['a refused order', order, graphqlError('NO_STOCK'), 'refused'],
  ['an order with an unknown error', order, graphqlError('E-7'), 'notKnown'],
  ['an order answered by null', order, { body: { data: null } }, 'notKnown'],
])('%s is told as what it is', async (_, what, answer, outcome) => {
  lookUp.mockRejectedValue(new Error('No connection'));
  serve(() => answer);
  const { heard, pay, result } = screen();
  await pay(what as typeof purchase);
  await settle();
  expect([heard, result.current.isPaying]).toEqual([[outcome], false]);
  expect(unsettledPayments('load')).toHaveLength(outcome === 'notKnown' ? 1 : 0);
});

test('however often and wherever an owner asks, a payment that is under way leaves once', async () => {
  let answer: (reply: typeof done) => void = () => {};
  const arrived = serve(() => new Promise<typeof done>((resolve) => (answer = resolve)));
  const first = screen();
  await first.pay();
  await first.pay();
  first.unmount();
  const second = screen();
  await second.pay();
  expect(second.result.current.isPaying).toBe(true);
  await act(async () => answer(done));
  await settle();
  await second.pay();
  await first.pay();
  expect([arrived.length, first.heard, second.heard]).toEqual([1, ['paid before'], ['paid before']]);

  await later();
  await second.pay();
  expect(arrived).toHaveLength(2);
  await act(async () => answer(done));
  await settle();
});

test('a payment whose answer is lost is looked up before it is made again, and repeated under its own reference', async () => {
  const arrived = serve((count) => (count === 1 ? undefined : done));
  lookUp.mockResolvedValue(undefined);
  const { heard, pay } = screen();
  await pay();
  await settle();
  expect(heard).toEqual(['notKnown']);

  await later();
  await pay();
  await settle();
  expect(heard).toEqual(['notKnown', 'paid']);
  expect(new Set(arrived).size).toBe(1);
  expect(arrived).toHaveLength(2);
});

test('a payment that may still arrive is not forgotten when the next try does not leave', async () => {
  const arrived = serve((count) => (count === 1 ? undefined : done));
  lookUp.mockResolvedValue(undefined);
  const { heard, pay } = screen();
  await pay();
  await settle();
  await later();
  jest.spyOn(network, 'readNetworkState').mockResolvedValueOnce({ isConnected: false } as never);
  await pay();
  await settle();
  await later();
  await pay();
  await settle();
  expect(heard).toEqual(['notKnown', 'notKnown', 'paid']);
  expect(arrived).toEqual([arrived[0], arrived[0]]);
});

test.each([
  ['leaves its reference, which would be refused again', async () => undefined, 'refused', 0],
  ['keeps it while nobody can tell whether the first try was made', () => Promise.reject(new Error()), 'refused', 1],
  [
    'is told as paid once the first try has arrived',
    async () => ({ data: { status: 'DONE' } }) as const,
    'paid before',
    0,
  ],
])('a payment whose repetition is refused %s', async (_, found, told, left) => {
  const arrived = serve((count) => (count === 1 ? undefined : { status: 400, body: { code: 'NO_STOCK' } }));
  lookUp.mockResolvedValue(undefined);
  const { heard, pay } = screen();
  await pay();
  await settle();
  await later();
  lookUp.mockResolvedValueOnce(undefined).mockImplementationOnce(found);
  await pay();
  await settle();
  expect(heard).toEqual(['notKnown', told]);
  expect(unsettledPayments('load').map(({ reference }) => reference)).toEqual(arrived.slice(0, left));
});

test('an open payment is given up only by one that the service has', async () => {
  const arrived = serve(() => ({ body: { data: { status: 'PENDING' } } }));
  lookUp.mockResolvedValue({ data: { status: 'PENDING' } });
  const { heard, pay } = screen({ ...loads, isReplaceable: () => true });
  await pay();
  await settle();
  await later();
  jest.spyOn(network, 'readNetworkState').mockResolvedValueOnce({ isConnected: false } as never);
  await pay();
  await settle();
  await later();
  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  await pay();
  await settle();
  expect([heard, arrived.length]).toEqual([['notKnown', 'notSent', 'paid before'], 1]);
});

test('what the phone remembers outlives a sign-out without naming anybody, and is nobody else’s', async () => {
  lookUp.mockRejectedValue(new Error('No connection'));
  const arrived = serve(() => undefined);
  const { pay } = screen();
  await pay();
  await settle();
  expect(unsettledPayments('load')).toEqual([expect.objectContaining({ amount: 50, payee: purchase.payee })]);

  const signIn = (account: string) => {
    sessionOperations.signOut();
    saveTokens({ accessToken: account, refreshToken: 'renew' });
    keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, account);
  };
  signIn('dante');
  expect(unsettledPayments('load')).toEqual([]);
  signIn('rosa');
  const [kept] = unsettledPayments('load');
  expect(kept).toEqual({ reference: arrived[0], startedAt: expect.any(Number), payeeMark: expect.any(String) });
  expect([purchase.payee, '0918 load 50'].map((payee) => isPaidTo(kept!, payee))).toEqual([true, false]);

  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  const again = screen();
  await again.pay();
  await settle();
  expect([again.heard, arrived.length]).toEqual([['paid before'], 1]);
});

test('at the start, an owner is told once how a payment has ended, and not before that is known', async () => {
  lookUp.mockResolvedValue(undefined);
  serve(() => undefined);
  const { pay } = screen();
  await pay();
  await settle();
  await later();
  await settlePayments(loads);
  expect(onSettled).not.toHaveBeenCalled();

  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  await settlePayments(loads);
  await settlePayments(loads);
  expect(onSettled.mock.calls).toEqual([[expect.objectContaining({ standing: 'paid', isEarlier: true })]]);
  expect(keyValueStore.get(storageKeys.UNSETTLED_PAYMENTS)).toBe('[]');
});

test('a payment that is never found has not been made, once it can’t arrive any more', async () => {
  lookUp.mockResolvedValue(undefined);
  serve(() => undefined);
  const { pay } = screen();
  await pay();
  await settle();
  await later();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  await settlePayments(loads);
  now.mockRestore();
  expect(onSettled.mock.calls).toEqual([[expect.objectContaining({ standing: 'notPaid' })]]);
});

test('a held payment without a risk id may not be done by any proof', async () => {
  lookUp.mockResolvedValue(undefined);
  const arrived = serve(() => ({ status: 402, headers: { 'x-risk-state': 'AUTHORIZE' } as never }));
  const { heard, pay } = screen();
  await pay();
  await settle();
  await pay();
  expect(heard).toEqual([]);
  dispatch(transaction({ isTransactionAuthorized: true }));
  await settle();
  expect([heard, arrived.length]).toEqual([['notKnown'], 1]);
});

test('a proved payment is told with what has come of it', async () => {
  const made: Answer = { data: { status: 'DONE' } };
  lookUp.mockResolvedValue(made);
  serve(() => ({ status: 402, headers: { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': 'risk-1' } as never }));
  const { heard, answers, pay } = screen();
  await pay();
  await settle();
  dispatch(transaction({ isTransactionAuthorized: true }));
  await settle();
  expect([heard, answers]).toEqual([['paid'], [made]]);
});

test('a proved payment of which the service can’t tell yet is remembered, and its later end is told', async () => {
  lookUp.mockResolvedValue(undefined);
  serve(() => ({ status: 402, headers: { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': 'risk-1' } as never }));
  const { heard, pay } = screen();
  await pay();
  await settle();
  dispatch(transaction({ isTransactionAuthorized: true }));
  await settle();
  expect(heard).toEqual(['notKnown']);
  lookUp.mockResolvedValue({ data: { status: 'FAILED' } });
  await settlePayments(loads);
  expect(onSettled).toHaveBeenCalledWith(expect.objectContaining({ standing: 'notPaid' }));
  expect(unsettledPayments('load')).toEqual([]);
});

test('nothing leaves that the phone could not remember, or without a connection', async () => {
  const arrived = serve(() => done);
  const full = jest.spyOn(keyValueStore, 'multiSet').mockImplementation(() => {});
  const { heard, pay } = screen();
  await pay();
  await settle();
  full.mockRestore();
  jest.spyOn(network, 'readNetworkState').mockResolvedValueOnce({ isConnected: false } as never);
  await later();
  await pay();
  await settle();
  expect([heard, arrived]).toEqual([['notSent', 'notSent'], []]);
});

const renewed = { body: { data: { response: { accessToken: 'new', refreshToken: 'renew-2' } } } };
const isExpired = ({ headers }: { headers: Record<string, string> }) => headers.authorization !== 'Bearer new';

test('after an expired sign-in a payment is not sent again by itself: the next tap does, with the new one', async () => {
  const requests = fakeBackEnd((asked) => {
    if (asked.name === 'refreshToken') return renewed;
    if (asked.name === 'whoAmI') return accepted;
    return isExpired(asked) ? { status: 401 } : done;
  });
  const { heard, pay } = screen();
  await pay();
  await settle();
  expect(requests.filter(({ name }) => name === 'load')).toHaveLength(1);
  await later();
  await pay();
  await settle();
  expect(requests.filter(({ name }) => name === 'load')).toHaveLength(2);
  expect(heard).toEqual(['notSent', 'paid']);
});

test('when the app has been at rest, the sign-in is renewed before a payment leaves', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 7_200_000);
  const requests = fakeBackEnd((asked) => {
    if (asked.name === 'refreshToken') return renewed;
    if (asked.name === 'load') return done;
    return isExpired(asked) ? { body: { errors: [{ message: '', code: 'UNAUTHENTICATED' }] } } : accepted;
  });
  // A service outside knows nothing of the sign-in.
  await sendSignedIn({ baseURL: envConfig.GEOCODING_BASE_URL, path: 'json' });
  requests.length = 0;
  const { heard, pay } = screen();
  await pay();
  await settle();
  now.mockRestore();
  expect(requests.map(({ name }) => name)).toEqual(['whoAmI', 'refreshToken', 'whoAmI', 'load']);
  expect(heard).toEqual(['paid']);
});

test.each(['its way is cleared', 'an earlier one is looked up'])(
  'a payment whose owner signs out while %s is not made by the next account',
  async (moment) => {
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_800_000);
    const changeAccount = () => {
      sessionOperations.signOut();
      saveTokens({ accessToken: 'next', refreshToken: 'next' });
    };
    if (moment !== 'its way is cleared') keepPayment('load', { reference: 'a', startedAt: 0, payee: purchase.payee });
    lookUp.mockImplementation(async () => void changeAccount());
    const requests = fakeBackEnd(({ name }) => {
      if (name === 'whoAmI') changeAccount();
      return accepted;
    });
    const { heard, pay, result } = screen();
    await pay();
    await settle();
    now.mockRestore();
    expect(requests.filter(({ name }) => name === 'load')).toEqual([]);
    expect([heard, result.current.isPaying]).toEqual([[], false]);
  },
);
