import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { dispatch } from '@/core/state/store';
import * as network from '@/platform/device/network';
import { type AlertButton, showAlert } from '@/platform/messages/alert';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { RequestFailure } from '@/services/requests/requestFailure';
import { transaction } from '@/services/state/transactionSlice';
import { settlePayments } from './earlierPayments';
import {
  type Answer,
  accepted,
  done,
  later,
  loads,
  lookUp,
  onSettled,
  purchase,
  screen,
  serve,
  settle,
  startAnew,
} from './fakePayments';
import { isPaidTo, keepPayment, markOf, unsettledPayments } from './unsettledPayments';
import { useResultInFront } from './useResultInFront';

jest.mock('@/platform/messages/alert', () => ({ showAlert: jest.fn() }));

/** The owner's answer to the question whether to pay once more. */
const reply = (isYes: boolean) =>
  jest.mocked(showAlert).mockImplementation((_title, _message, buttons = []) => {
    (buttons as AlertButton[]).at(isYes ? 0 : -1)?.onPress?.();
  });

beforeEach(() => {
  startAnew();
  jest.mocked(showAlert).mockReset();
  reply(false);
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

test('a payment whose repetition the risk check rejects is still open, because the first try may arrive', async () => {
  serve((count) => (count === 1 ? undefined : { status: 400, headers: { 'x-risk-state': 'REJECT' } }));
  lookUp.mockResolvedValue(undefined);
  const { heard, pay } = screen();
  await pay();
  await settle();
  await later();
  await pay();
  await settle();
  expect(heard).toEqual(['notKnown', 'notKnown']);
  expect(unsettledPayments('load')).toHaveLength(1);
});

test.each([
  ['leaves its reference, which would be refused again', async () => undefined, 'refused', 0],
  ['keeps it while nobody can tell whether the first try was made', () => Promise.reject(new Error()), 'notKnown', 1],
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
  await later();
  expect(unsettledPayments('load').map(({ reference }) => reference)).toEqual(arrived.slice(0, left));
});

test('an owner who has paid the old price is told the old price', async () => {
  serve((count) => (count === 1 ? undefined : { status: 400, body: { code: 'NO_STOCK' } }));
  lookUp.mockResolvedValue(undefined);
  const { heard, amounts, pay } = screen();
  await pay();
  await settle();
  await later();
  // The first try arrives just before the second one, which is refused.
  lookUp.mockResolvedValueOnce(undefined).mockResolvedValueOnce({ data: { status: 'DONE' } });
  await pay({ ...purchase, amount: 52 });
  await settle();
  expect([heard, amounts]).toEqual([
    ['notKnown', 'paid before'],
    [50, 50],
  ]);
});

test('the end of a payment that was replaced is not told', async () => {
  const start = { startedAt: Date.now(), payee: purchase.payee };
  keepPayment('load', { ...start, reference: 'a' });
  keepPayment('load', { ...start, reference: 'b' }, ['a']);
  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  await settlePayments(loads);
  await later();
  expect(onSettled.mock.calls.map(([{ payment }]) => payment.reference)).toEqual(['b']);
  expect(unsettledPayments('load')).toEqual([]);
});

const pending: Answer = { data: { status: 'PENDING' } };

/** Pays on a new screen, and returns what this screen shows. */
const payAnew = async (more = {}) => {
  const next = screen();
  await next.pay({ ...purchase, ...more });
  await settle();
  return next.heard[0];
};

test.each([
  ['was made', done, 'paid', 'Nabayaran mo na ito kanina'],
  ['is still being made', { body: pending }, 'notKnown', 'Pinoproseso pa ang bayad mo rito kanina'],
])('if an equal payment %s, another one is sent only after a yes', async (_, answer, told, question) => {
  const arrived = serve(() => answer);
  lookUp.mockResolvedValue(answer.body as Answer);
  expect([await payAnew(), await payAnew(), await payAnew()]).toEqual([told, 'declined', 'declined']);
  expect(arrived).toHaveLength(1);
  expect(jest.mocked(showAlert).mock.lastCall?.slice(0, 2)).toEqual([question, expect.stringMatching(/^₱50.00, \d/)]);

  reply(true);
  expect([await payAnew(), new Set(arrived).size]).toEqual([told, 2]);
});

test('after a yes, nothing is paid if the sum has changed while the question was open', async () => {
  const arrived = serve(() => done);
  await payAnew();
  reply(true);
  expect(await payAnew({ isSumCurrent: async () => false })).toBe('declined');
  expect(arrived).toHaveLength(1);
});

test('a second payment that never arrived is tried again without another question', async () => {
  const arrived = serve((count) => (count === 2 ? undefined : done));
  reply(true);
  lookUp.mockResolvedValue(undefined);
  expect([await payAnew(), await payAnew(), await payAnew()]).toEqual(['paid', 'notKnown', 'paid']);
  expect([jest.mocked(showAlert).mock.calls.length, new Set(arrived).size]).toEqual([1, 2]);
});

test.each([
  [false, 11, 1],
  [true, 11, 1],
  [false, 25 * 60, 2],
])('a lookup that keeps failing blocks nobody for long (isSingle: %s, %i minutes)', async (isSingle, minutes, used) => {
  const arrived = serve((count) => (count === 1 ? undefined : done));
  lookUp.mockRejectedValue(new Error('No connection'));
  reply(true);
  expect([await payAnew({ isSingle }), await payAnew({ isSingle })]).toEqual(['notKnown', 'notKnown before']);
  expect(showAlert).not.toHaveBeenCalled();

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  expect(await payAnew({ isSingle })).toBe('paid');
  now.mockRestore();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect([arrived.length, new Set(arrived).size]).toEqual([2, used]);
});

test('the next day, the app still asks about a payment that the service can’t find, because its answer got lost', async () => {
  const kind = { ...loads, serviceIdOf: ({ data }: Answer) => data?.id };
  const arrived = serve(() => undefined);
  lookUp.mockResolvedValue(undefined);
  const { heard, pay } = screen(kind);
  await pay();
  await settle();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 3_600_000);
  await settlePayments(kind);
  await pay();
  await settle();
  now.mockRestore();
  expect([heard, arrived.length]).toEqual([['notKnown', 'declined'], 1]);
});

const busy = new RequestFailure({ networkError: { message: '', statusCode: 429, headers: {} } });

test.each([
  ['no connection, paid at once', new Error('No connection'), done],
  ['a busy service, still being made', busy, { body: pending }],
])(
  'after a day of failing look-ups, one yes is enough, and the end of the payment is still told (%s)',
  async (_, failure, answer) => {
    const arrived = serve(() => answer);
    keepPayment('load', { reference: 'a', startedAt: Date.now() - 25 * 3_600_000, payee: purchase.payee });
    lookUp.mockImplementation(async ({ reference }) => {
      if (reference === 'a') throw failure;
      return { data: { status: 'DONE' } };
    });
    reply(true);
    await payAnew();
    await later();
    await settlePayments(loads);
    await later();
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
    await payAnew();
    now.mockRestore();
    expect([new Set(arrived).size, jest.mocked(showAlert).mock.calls.length]).toEqual([2, 1]);

    onSettled.mockClear();
    lookUp.mockResolvedValue({ data: { status: 'DONE' } });
    await settlePayments(loads);
    expect(onSettled).toHaveBeenCalledWith(
      expect.objectContaining({ standing: 'paid', payment: expect.objectContaining({ reference: 'a' }) }),
    );
  },
);

describe('an owner who has paid once more in doubt hears that nothing was paid', () => {
  const refused = { status: 400, body: { code: 'E-7' } };
  const noConnection = new Error('No connection');

  test.each<[string, () => Promise<unknown>]>([
    [
      'if the later payments never arrived',
      async () => {
        serve((count) => (count === 1 ? refused : undefined));
        await payAnew();
        await payAnew();
        lookUp.mockResolvedValue(undefined);
        await payAnew();
      },
    ],
    [
      'if a much later payment was refused',
      async () => {
        serve((count) => (count === 1 ? done : refused));
        keepPayment('load', { reference: 'a', startedAt: Date.now() - 25 * 3_600_000, payee: purchase.payee });
        await payAnew();
        await later();
        jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
        lookUp.mockResolvedValueOnce(undefined);
        await payAnew();
      },
    ],
  ])('%s', async (_, payOften) => {
    reply(true);
    lookUp.mockRejectedValue(noConnection);
    await payOften();
    await later();
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
    onSettled.mockClear();
    lookUp.mockResolvedValue(undefined);
    await settlePayments(loads);
    now.mockRestore();
    expect(onSettled.mock.calls.map(([{ standing }]) => standing)).toEqual(['notPaid']);
  });
});

test.each<[string, () => ReturnType<typeof lookUp>, number]>([
  ['at once if the service doesn’t have it', async () => undefined, 0],
  ['after a yes if nobody can tell', async () => ({}), 1],
])(
  'a payment that was refused while look-ups failed can be made %s, by a new reference',
  async (_, found, questions) => {
    const arrived = serve((count) => (count === 1 ? { status: 400, body: { code: 'E-7', message: 'No' } } : done));
    lookUp.mockRejectedValueOnce(new Error('No connection')).mockImplementation(found);
    reply(true);
    expect([await payAnew(), await payAnew()]).toEqual(['notKnown', 'paid']);
    expect([new Set(arrived).size, jest.mocked(showAlert).mock.calls.length]).toEqual([2, questions]);
    await payAnew();
    expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe('Nabayaran mo na ito kanina');
  },
);

test.each(['NO_STOCK', 'E-7'])('a reference whose second attempt was refused by %s is not used again', async (code) => {
  const arrived = serve((count) => [undefined, { status: 400, body: { code } }, done][count - 1]);
  lookUp.mockResolvedValue({});
  reply(true);
  expect([await payAnew(), await payAnew(), await payAnew()]).toEqual(['notKnown', 'notKnown', 'paid']);
  expect([arrived[1] === arrived[0], arrived[2] === arrived[0]]).toEqual([true, false]);
});

test.each([
  ['refuses', { status: 400, body: { code: 'E-7' } }],
  ['never gets', { status: 403 }],
])(
  'if the service %s a second attempt for other goods, the phone still knows what the first was for',
  async (_, answer) => {
    serve((count) => (count === 1 ? undefined : answer));
    lookUp.mockResolvedValue(undefined);
    await payAnew({ goods: 'soap' });
    await payAnew({ goods: 'rice', amount: 52 });
    expect(unsettledPayments('load')).toMatchObject([{ amount: 50, goodsMark: markOf('soap') }]);
  },
);

test('a second attempt that is not sent because the sign-in has ended does not change what the phone knows of the first', async () => {
  serve(() => undefined);
  lookUp.mockResolvedValue(undefined);
  await payAnew({ goods: 'soap' });
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  fakeBackEnd(() => ({ body: { errors: [{ message: '', code: 'UNAUTHENTICATED' }] } }));
  expect(await payAnew({ goods: 'rice' })).toBeUndefined();
  now.mockRestore();
  expect(unsettledPayments('load')).toMatchObject([{ goodsMark: markOf('soap') }]);
});

test('what can be paid only once is never paid again', async () => {
  const arrived = serve(() => done);
  reply(true);
  expect([await payAnew({ isSingle: true }), await payAnew({ isSingle: true })]).toEqual(['paid', 'declined']);
  expect(arrived).toHaveLength(1);
});

test('the owner is asked even after a sign-out, but only for ten minutes, and not for other goods', async () => {
  const arrived = serve(() => done);
  await payAnew({ goods: 'soap' });
  await later();
  sessionOperations.signOut();
  saveTokens({ accessToken: 'rosa', refreshToken: 'renew' });
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, 'rosa');
  expect([await payAnew({ goods: 'soap' }), await payAnew({ goods: 'rice' })]).toEqual(['declined', 'paid']);
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  expect(await payAnew({ goods: 'soap' })).toBe('paid');
  now.mockRestore();
  expect(arrived).toHaveLength(3);
});

test.each<[string, () => ReturnType<typeof lookUp>, string]>([
  ['was cancelled, are ordered at once', async () => ({ data: { status: 'FAILED' } }), 'paid'],
  ['still stands, need a yes', async () => ({ data: { status: 'DONE' } }), 'declined'],
  ['the service no longer lists, need a yes', async () => undefined, 'declined'],
  ['can’t be looked up, need a yes', () => Promise.reject(new Error('No connection')), 'declined'],
])('the same goods as in an order that %s', async (_, found, told) => {
  serve(() => done);
  lookUp.mockImplementation(found);
  expect([await payAnew({ goods: 'soap' }), await payAnew({ goods: 'soap' })]).toEqual(['paid', told]);
});

test('if a payment that was to be replaced has been made after all, the next press tells it', async () => {
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  keepPayment('load', { reference: 'b', startedAt: Date.now(), payee: purchase.payee }, ['a']);
  lookUp.mockImplementation(async ({ reference }) => (reference === 'a' ? { data: { status: 'DONE' } } : undefined));
  const arrived = serve(() => done);
  expect([await payAnew(), arrived]).toEqual(['paid before', []]);
});

test('a payment that was to replace another one is not sent without a question once the other one was made', async () => {
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  keepPayment('load', { reference: 'b', startedAt: Date.now(), payee: purchase.payee }, ['a']);
  lookUp.mockImplementation(async ({ reference }) => (reference === 'a' ? { data: { status: 'DONE' } } : undefined));
  const arrived = serve(() => done);
  expect([await payAnew(), await payAnew(), arrived]).toEqual(['paid before', 'declined', []]);
});

test('a payment that is tried again takes the place of the one that was to replace it', () => {
  const start = { startedAt: Date.now(), payee: purchase.payee };
  keepPayment('load', { ...start, reference: 'a' });
  keepPayment('load', { ...start, reference: 'b' }, ['a']);
  keepPayment('load', { ...start, reference: 'a' }, ['b', 'a']);
  expect(unsettledPayments('load').map(({ reference }) => reference)).toEqual(['a']);
});

test('an open payment is replaced only after a yes, but the owner can go on with it without a question', async () => {
  const kind = { ...loads, isReplaceable: () => true };
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  lookUp.mockResolvedValue(pending);
  const arrived = serve(() => ({ body: pending }));
  const another = screen(kind);
  await another.pay();
  await settle();
  const same = screen(kind);
  await same.pay({ ...purchase, reference: 'a' });
  await settle();
  expect([another.heard, same.heard, arrived]).toEqual([['declined'], ['notKnown'], ['a']]);
});

test('after one yes, the app doesn’t ask about the same open payment again', async () => {
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee, isOvertaken: true });
  lookUp.mockResolvedValue(pending);
  serve(() => done);
  const next = screen({ ...loads, isReplaceable: () => true });
  await next.pay();
  await settle();
  expect(next.heard).toEqual(['paid']);
});

test.each([
  ['was made after all', 'DONE', ['a']],
  ['has failed as expected', 'FAILED', []],
] as const)('a payment that is still open after it was replaced is told only if it %s', async (_, status, told) => {
  const kind = { ...loads, isReplaceable: () => true };
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  lookUp.mockResolvedValue(pending);
  serve(() => done);
  reply(true);
  await screen(kind).pay();
  await settle();
  await later();
  lookUp.mockResolvedValue({ data: { status } });
  await settlePayments(kind);
  expect(onSettled.mock.calls.map(([{ payment }]) => payment.reference)).toEqual(told);
});

test('if the owner completes the earlier payment while the newer one is sent, both are told', async () => {
  reply(true);
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  lookUp.mockResolvedValueOnce(pending).mockResolvedValue({ data: { status: 'DONE' } });
  serve(() => done);
  const { heard, pay } = screen({ ...loads, isReplaceable: () => true });
  await pay();
  await settle();
  expect(heard).toEqual(['paid']);
  expect(onSettled.mock.calls.map(([{ payment }]) => payment.reference)).toEqual(['a']);
});

test('a sign-out while a replaced payment is looked up does not give that payment to the next account', async () => {
  reply(true);
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  lookUp.mockResolvedValueOnce(pending).mockImplementation(async () => {
    sessionOperations.signOut();
    keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, 'dante');
    throw new Error('Signed out');
  });
  serve(() => done);
  await screen({ ...loads, isReplaceable: () => true }).pay();
  await settle();
  expect(unsettledPayments('load')).toEqual([]);
});

test('if the newer payment never arrives, the app tells how the one that it was to replace has ended', async () => {
  const startedAt = Date.now() - 11 * 60_000;
  keepPayment('load', { reference: 'a', startedAt, payee: purchase.payee });
  keepPayment('load', { reference: 'b', startedAt, payee: purchase.payee }, ['a']);
  lookUp.mockImplementation(async ({ reference }) => (reference === 'a' ? { data: { status: 'DONE' } } : undefined));
  await settlePayments(loads);
  expect(onSettled.mock.calls.map(([{ payment, standing }]) => [payment.reference, standing])).toEqual([['a', 'paid']]);
});

/** Puts the app into the background, and returns a function that brings the owner back. */
const putAway = () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { currentState } = AppState;
  Object.assign(AppState, { currentState: 'background' });
  return () => {
    Object.assign(AppState, { currentState });
    return act(async () => listen.mock.lastCall?.[1]('active'));
  };
};

test('a result that comes while the phone is put away is told when the owner is back', async () => {
  const comeBack = putAway();
  serve(() => done);
  const { heard, pay } = screen();
  await pay();
  await settle();
  expect([heard, unsettledPayments('load').length]).toEqual([[], 1]);
  await comeBack();
  await later();
  expect([heard, unsettledPayments('load').length]).toEqual([['paid'], 0]);
});

test('a payment that was missing when the phone was put away is not given up on return, because it may have arrived since', async () => {
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  lookUp.mockResolvedValue(undefined);
  const comeBack = putAway();
  const settled = settlePayments(loads);
  await settle();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  await comeBack();
  await settled;
  now.mockRestore();
  expect([onSettled.mock.calls, unsettledPayments('load').length]).toEqual([[], 1]);
});

test('a purchase that is tried again counts as paid if the first try went through', async () => {
  const arrived = serve(() => undefined);
  lookUp.mockResolvedValue(undefined);
  const first = screen();
  await first.pay({ ...purchase, reference: 'a' });
  await settle();
  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  const again = screen();
  await again.pay({ ...purchase, reference: 'a' });
  await settle();
  expect([arrived, first.heard, again.heard]).toEqual([['a'], ['notKnown'], ['paid']]);
});

test('a purchase that is changed before it is tried again is paid under another reference', async () => {
  lookUp.mockResolvedValue(undefined);
  const arrived = serve(() => undefined);
  await payAnew({ reference: 'a' });
  await payAnew({ reference: 'a', payee: 'the next customer' });
  expect(arrived).toEqual(['a', expect.not.stringMatching(/^a$/)]);
});

test('a purchase that is paid again after its first try has failed is remembered until its result is known', async () => {
  const arrived = serve(() => undefined);
  lookUp.mockResolvedValue(pending);
  await payAnew({ reference: 'a' });
  lookUp.mockResolvedValueOnce({ data: { status: 'FAILED' } });
  expect(await payAnew({ reference: 'a' })).toBe('notKnown');
  expect(arrived).toEqual(['a', expect.not.stringMatching(/^a$/)]);
  expect(unsettledPayments('load').map(({ reference }) => reference)).toEqual(arrived.slice(1));
});

test('a payment ends all earlier ones that it replaces, even if one of them had replaced another', async () => {
  keepPayment('load', { reference: 'a', startedAt: 0, payee: purchase.payee });
  keepPayment('load', { reference: 'b', startedAt: 0, payee: purchase.payee }, ['a']);
  lookUp.mockResolvedValue(undefined);
  await settlePayments(loads);
  serve(() => done);
  expect(await payAnew()).toBe('paid');
  await later();
  expect(unsettledPayments('load')).toEqual([]);
});

test('an open payment is only given up once the service has the payment that replaces it', async () => {
  reply(true);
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

test('after a sign-out, the phone remembers open payments without names, and only for their account', async () => {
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
  expect([kept?.reference, kept?.payee, kept?.amount]).toEqual([arrived[0], undefined, undefined]);
  expect([purchase.payee, '0918 load 50'].map((payee) => isPaidTo(kept!, { payee }))).toEqual([true, false]);

  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  const again = screen();
  await again.pay();
  await settle();
  expect([again.heard, arrived.length]).toEqual([['paid before'], 1]);
});

test('at the start, an owner is told once how a payment has ended, as soon as this is known', async () => {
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
  await later();
  expect(unsettledPayments('load')).toEqual([]);
});

const leaveInBackground = async (leave: () => void) => {
  const comeBack = putAway();
  leave();
  await comeBack();
};

test.each<[string, undefined | ((leave: () => void) => unknown), string[], number]>([
  ['the screen that says "not known" is still open, it shows the end', undefined, ['notKnown', 'paid'], 0],
  ['the owner has left that screen, a message tells the end', (leave) => leave(), ['notKnown'], 1],
  ['that screen has closed in the background, a message tells the end', leaveInBackground, ['notKnown'], 1],
])('if %s, once', async (_, close, told, messages) => {
  lookUp.mockResolvedValue(pending);
  serve(() => undefined);
  const { heard, pay } = screen();
  await pay({ ...purchase, reference: 'a' });
  await settle();
  const { unmount } = renderHook(() => useResultInFront('a'));
  await close?.(unmount);
  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  await act(() => settlePayments(loads));
  // Another screen takes the place of the one that says "not known".
  unmount();
  await settlePayments(loads);
  expect([heard, onSettled.mock.calls.length]).toEqual([told, messages]);
});

test('once the bank of a card decides about a payment, only the screens of the order ask for its end', async () => {
  jest.useFakeTimers();
  serve((count) => (count === 1 ? undefined : { body: pending }));
  lookUp.mockResolvedValue(undefined);
  const { heard, pay } = screen({ ...loads, isReplaceable: ({ data }) => data?.status === 'PENDING' });
  for (const _ of ['first', 'second']) {
    await pay();
    await act(() => jest.advanceTimersByTimeAsync(1500));
  }
  expect(heard).toEqual(['notKnown', 'notKnown']);
  lookUp.mockClear().mockResolvedValue({ data: { status: 'DONE' } });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect([lookUp.mock.calls, onSettled.mock.calls]).toEqual([[], []]);
  jest.useRealTimers();
});

test('an owner who comes back after an hour hears how an open payment has ended', async () => {
  jest.useFakeTimers();
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  lookUp.mockResolvedValue(pending);
  await settlePayments(loads);
  const comeBack = putAway();
  await jest.advanceTimersByTimeAsync(3_600_000);
  lookUp.mockClear().mockResolvedValue({ data: { status: 'DONE' } });
  await comeBack();
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect([lookUp.mock.calls.length, onSettled.mock.calls.length]).toEqual([1, 1]);
  jest.useRealTimers();
});

test('a press on "pay" during a lookup that finds no end still pays', async () => {
  const arrived = serve(() => done);
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  let answer = () => {};
  lookUp.mockResolvedValue(undefined).mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve(undefined);
    }),
  );
  const settled = settlePayments(loads);
  const { heard, pay } = screen();
  await pay();
  answer();
  await act(() => settled);
  await settle();
  expect([heard, arrived]).toEqual([['paid'], ['a']]);
});

test('a press on "pay" during a lookup tells only once that a replaced payment was made after all', async () => {
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  keepPayment('load', { reference: 'b', startedAt: Date.now(), payee: purchase.payee }, ['a']);
  const kind = { ...loads, isReplaceable: () => true };
  lookUp.mockImplementation(async ({ reference }) => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    return reference === 'a' ? { data: { status: 'DONE' } } : pending;
  });
  serve(() => done);
  const settled = settlePayments(kind);
  const { heard, pay } = screen(kind);
  await pay();
  await act(() => settled);
  await settle();
  await later();
  expect([heard, onSettled.mock.calls.length]).toEqual([['paid before'], 0]);
});

test('if the app was closed during a second payment to the same payee, its next start tells how both have ended', async () => {
  for (const reference of ['a', 'b']) {
    keepPayment('load', { reference, startedAt: Date.now(), payee: purchase.payee });
  }
  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  await settlePayments(loads);
  expect(onSettled.mock.calls.map(([{ payment }]) => payment.reference)).toEqual(['a', 'b']);
  await later();
  expect(unsettledPayments('load')).toEqual([]);
});

test('a payment that the app has found by itself is not made again without a question', async () => {
  const arrived = serve(() => done);
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  lookUp.mockResolvedValue({ data: { status: 'DONE' } });
  await settlePayments(loads);
  await later();
  expect([await payAnew(), arrived]).toEqual(['declined', []]);
});

test('a payment that is never found counts as not made, once it can’t arrive any more', async () => {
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

test('if the service doesn’t know the result of a proved payment yet, the owner is told later', async () => {
  lookUp.mockResolvedValue(undefined);
  serve(() => ({ status: 402, headers: { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': 'risk-1' } as never }));
  const { heard, pay } = screen();
  await pay();
  await settle();
  dispatch(transaction({ isTransactionAuthorized: true }));
  await settle();
  expect(heard).toEqual(['notKnown']);
  // Even if the service never lists the payment, it may have been made.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  await settlePayments(loads);
  now.mockRestore();
  expect(onSettled).not.toHaveBeenCalled();
  lookUp.mockResolvedValue({ data: { status: 'FAILED' } });
  await settlePayments(loads);
  expect(onSettled).toHaveBeenCalledWith(expect.objectContaining({ standing: 'notPaid' }));
  await later();
  expect(unsettledPayments('load')).toEqual([]);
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
