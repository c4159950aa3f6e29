import { act, renderHook } from '@testing-library/react-native';
import { useDraft } from '@/core/drafts';
import { keyValueStore } from '@/core/keyValueStore';
import { gateNow, sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import * as network from '@/platform/device/network';
import { showToast } from '@/platform/messages/toast';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { RequestFailure } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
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
  renewed,
  screen,
  serve,
  settle,
  startAnew,
} from './fakePayments';
import { tellResult } from './unreadResults';
import { keepPayment, unsettledPayments } from './unsettledPayments';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
// If the app asks whether to pay once more, the owner always agrees.
jest.mock('@/platform/messages/alert', () => ({
  showAlert: (_title: string, _message: string, buttons: { onPress: () => void }[]) => buttons[0]!.onPress(),
}));

beforeEach(() => {
  startAnew();
  jest.mocked(showToast).mockClear();
});
// Wait until the phone has forgotten the last payment, which takes a second.
afterAll(later);

const order = {
  ...purchase,
  request: (reference: string) => ({
    query: 'mutation order { response: order }',
    variables: { reference },
    location: 'ORDER',
  }),
};

const graphqlError = (code: string) => ({ body: { data: null, errors: [{ message: 'No', code }] } });

test.each([
  ['an answer that says so', purchase, done, 'paid'],
  ['one that says that it failed', purchase, { body: { data: { status: 'FAILED' } } }, 'failed'],
  ['one that is still being made', purchase, { body: { data: { status: 'PENDING' } } }, 'notKnown'],
  ['an answer of nothing', purchase, { body: { data: null } }, 'notKnown'],
  ['a service that says no success', purchase, { body: { success: false, data: { status: 'DONE' } } }, 'notKnown'],
  ['a known refusal', purchase, { status: 400, body: { code: 'NO_STOCK', message: 'None left' } }, 'refused'],
  ['a known refusal that came through', purchase, { body: { success: false, code: 'NO_STOCK' } }, 'refused'],
  ['an unknown refusal', purchase, { status: 400, body: { code: 'E-7' } }, 'notKnown'],
  ['a page of a gateway', purchase, { status: 400, body: '<html>' }, 'notKnown'],
  ['such a page in place of an answer', purchase, { body: '<html>' }, 'notKnown'],
  ['the risk check', purchase, { status: 400, headers: { 'x-risk-state': 'REJECT' } }, 'rejected'],
  ['a fault of the service', purchase, { status: 500 }, 'notKnown'],
  ['no answer', purchase, undefined, 'notKnown'],
  ['a refused sign-in', purchase, { status: 403 }, 'notSent'],
  ['an order', order, { body: { data: { data: { status: 'DONE' } } } }, 'paid'],
  ['an order without a valid sign-in', order, { status: 401, body: { errors: [{ message: 'Expired' }] } }, 'notSent'],
  ['a refused order', order, graphqlError('NO_STOCK'), 'refused'],
  ['an order with an unknown error', order, graphqlError('E-7'), 'notKnown'],
  ['an order answered by null', order, { body: { data: null } }, 'notKnown'],
])('%s gives the right result', async (_, what, answer, outcome) => {
  lookUp.mockRejectedValue(new Error('No connection'));
  serve(() => answer);
  const { heard, pay, result } = screen();
  await pay(what as typeof purchase);
  await settle();
  expect([heard, result.current.isPaying]).toEqual([[outcome], false]);
  if (outcome !== 'notKnown') await later();
  expect(unsettledPayments('load')).toHaveLength(outcome === 'notKnown' ? 1 : 0);
});

const notFound = new RequestFailure({ networkError: { message: '', statusCode: 404, headers: {} } });

const error = graphqlError('E-7');

test.each([
  ['an error', purchase, { status: 400, body: { code: 'E-7', message: 'No' } }, undefined, 'refused'],
  ['an error in an order', order, error, undefined, 'refused'],
  ['an error, and the look-up by another one', order, error, notFound, 'refused'],
  ['an error, and does not say whether it has the payment', order, error, {}, 'notKnown'],
  ['a fault of its own', order, graphqlError('INTERNAL_SERVER_ERROR'), undefined, 'notKnown'],
])('a service without such a payment answers by %s', async (_, what, answer, found, told) => {
  lookUp.mockImplementation(async () => (found === notFound ? Promise.reject(found) : (found as Answer)));
  serve(() => answer);
  const { heard, pay } = screen();
  await pay(what as typeof purchase);
  await settle();
  expect([heard, unsettledPayments('load').length]).toEqual([[told], told === 'refused' ? 0 : 1]);
});

test.each([
  ['was made', 'load', done, ''],
  ['has no known end', 'load', undefined, ''],
  ['was refused', 'load', { status: 400, body: { code: 'NO_STOCK' } }, '500'],
  ['found no sign-in', 'load', { status: 401 }, '500'],
  ['was made over another form', 'bill', done, '500'],
])('once a payment %s and the sign-in has ended, the form holds what it should', async (_, name, answer, expected) => {
  const { learn, setMPINVerified, setTokenExpired, signIn } = sessionOperations;
  const openForm = () => renderHook(() => useDraft(name, ''));
  lookUp.mockRejectedValue(new Error('No connection'));
  serve(() => answer);
  setMPINVerified(true);
  const form = openForm();
  act(() => form.result.current[1]('500'));
  await screen().pay();
  await settle();
  learn({ isPaying: false });
  setTokenExpired(true);
  form.unmount();
  signIn('token');
  setMPINVerified(true);
  expect(openForm().result.current[0]).toBe(expected);
});

test.each<[string, Answer | undefined]>([
  ['was never made', undefined],
  ['has failed', { data: { status: 'FAILED' } }],
])('an owner who has paid once more in doubt never reads that the first payment %s', async (_, found) => {
  lookUp.mockRejectedValue(new Error('No connection'));
  serve((count) => (count === 1 ? { status: 400, body: { code: 'E-7' } } : done));
  const { heard, pay } = screen();
  for (let press = 0; press < 2; press++) {
    await pay();
    await settle();
    await later();
  }
  lookUp.mockResolvedValue(found);
  await act(() => settlePayments(loads));
  expect([heard, onSettled.mock.calls, unsettledPayments('load')]).toEqual([['notKnown', 'paid'], [], []]);
});

test('if the second attempt is refused while the first may still arrive, the owner reads both', async () => {
  lookUp.mockResolvedValue(undefined);
  const busy = { status: 429, body: { code: 'E-7', message: 'Busy' } };
  const arrived = serve((count) => [undefined, busy, done][count - 1]);
  const { heard, texts, pay } = screen();
  for (let press = 0; press < 3; press++) {
    await pay();
    await settle();
    await later();
  }
  expect([heard, new Set(arrived).size]).toEqual([['notKnown', 'notKnown', 'paid'], 1]);
  expect(texts[1]).toBe(`Busy\n${texts[0]}`);
});

test('a running payment is sent only once, however often and on whatever screen the owner asks for it', async () => {
  let answer: (reply: typeof done) => void = () => {};
  const arrived = serve(() => new Promise<typeof done>((resolve) => (answer = resolve)));
  // Stop the clock, so that all presses happen within one second, even on a slow machine.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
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
  expect([arrived.length, first.heard, second.heard]).toEqual([1, [], ['paid before']]);
  now.mockRestore();
});

test('the message about a failed try is dropped if the next try has arrived in the meantime', async () => {
  keepPayment('load', { reference: 'a', startedAt: Date.now(), payee: purchase.payee });
  lookUp.mockResolvedValue({ data: { status: 'FAILED' } });
  onSettled.mockImplementation((outcome) => tellResult(outcome, 'Failed'));
  await settlePayments(loads);
  const { isOver } = jest.mocked(showToast).mock.lastCall![1];
  expect(isOver?.()).toBe(false);
  serve(() => done);
  await screen().pay();
  await settle();
  expect(isOver?.()).toBe(true);
});

test('a held payment without a risk id may still be unpaid after a proof', async () => {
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

test.each([
  ['paid', false],
  ['notKnown', true],
])('after a proof, the owner is told that the payment is %s', async (told, isPaidEarly) => {
  const made: Answer = { data: { status: 'DONE' } };
  lookUp.mockResolvedValue(made);
  serve(() => ({ status: 402, headers: { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': 'risk-1' } as never }));
  const { heard, answers, pay } = screen({ ...loads, isPaidEarly });
  await pay();
  await settle();
  dispatch(transaction({ isTransactionAuthorized: true }));
  await settle();
  expect([heard, answers]).toEqual([[told], [made]]);
});

test('no payment is sent if the phone can not remember it, or has no connection', async () => {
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

const isExpired = ({ headers }: { headers: Record<string, string> }) => headers.authorization !== 'Bearer new';

test('after an expired sign-in a payment is only sent again by the next tap, with the new sign-in', async () => {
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

test('an owner whose sign-in has ended is told once, back in the app, that nothing was sent', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 14_400_000);
  const refused = { body: { errors: [{ message: '', code: 'UNAUTHENTICATED' }] } };
  const requests = fakeBackEnd(() => refused);
  const { heard, pay } = screen();
  await pay();
  await settle();
  now.mockRestore();
  expect([heard, requests.filter(({ name }) => name === 'load')]).toEqual([[], []]);
  sessionOperations.learn({ isPaying: false });
  expect([gateNow(), jest.mocked(showToast).mock.calls]).toEqual(['expired', []]);
  for (let time = 0; time < 2; time++) {
    sessionOperations.signIn('new');
    sessionOperations.setMPINVerified(true);
    expect(showToast).toHaveBeenCalledTimes(1);
    sessionOperations.setTokenExpired(true);
  }
});

test('if the app was not used for a while, the sign-in is renewed before a payment is sent', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 7_200_000);
  const requests = fakeBackEnd((asked) => {
    if (asked.name === 'refreshToken') return renewed;
    if (asked.name === 'load') return done;
    return isExpired(asked) ? { body: { errors: [{ message: '', code: 'UNAUTHENTICATED' }] } } : accepted;
  });
  // This request goes to an outside service, so its answer doesn't show whether the sign-in is still valid.
  await sendSignedIn({ baseURL: envConfig.GEOCODING_BASE_URL, path: 'json' });
  requests.length = 0;
  const { heard, pay } = screen();
  await pay();
  await settle();
  now.mockRestore();
  expect(requests.map(({ name }) => name)).toEqual(['whoAmI', 'refreshToken', 'whoAmI', 'load']);
  expect(heard).toEqual(['paid']);
});
