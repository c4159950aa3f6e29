import { sessionOperations } from '@/core/session';
import { fakeBackEnd } from './fakeBackEnd';
import { forgetSharedAnswers, runOperation } from './runOperation';

const mockFollowers: ((isConnected: boolean) => void)[] = [];
jest.mock('@/platform/device/network', () => ({
  followConnection: (follower: (isConnected: boolean) => void) => {
    mockFollowers.push(follower);
    return () => {};
  },
}));
const tellConnection = (isConnected: boolean) => {
  for (const follow of mockFollowers) follow(isConnected);
};

const query = 'query getDays($of: Int) { response: get_days(of: $of) }';
const ask = (maxAge = 60_000, of = 1) => runOperation({ query, location: 'DAYS', variables: { of }, maxAge });
const setTime = (...time: [hours: number, minutes: number, seconds: number]) =>
  jest.setSystemTime(new Date(2027, 0, 5, ...time));

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout', 'clearTimeout'] });
  setTime(12, 0, 0);
  sessionOperations.signIn('token');
  forgetSharedAnswers();
});
afterEach(() => jest.useRealTimers());

test.each<[string, number, () => unknown]>([
  ['does a moment later', 1, () => setTime(12, 0, 59)],
  ['does after another question', 1, () => ask(60_000, 2)],
  ['is too old after its time', 2, () => setTime(12, 1, 0)],
  ['is too old if the clock was set back', 2, () => setTime(10, 0, 0)],
  ['gives way to a newer one', 2, () => ask(0)],
  ['ends with an order', 2, forgetSharedAnswers],
  ['ends with the sign-in', 2, () => sessionOperations.signOut()],
  [
    'ends with its day',
    3,
    async () => {
      setTime(23, 59, 55);
      await ask();
      setTime(24, 0, 5);
    },
  ],
])('a shared answer %s', async (_, response, meanwhile) => {
  const requests = fakeBackEnd(() => ({ body: { data: { response: requests.length } } }));
  await expect(Promise.all([ask(), ask()])).resolves.toEqual([{ response: 1 }, { response: 1 }]);
  await meanwhile();
  sessionOperations.signIn('token');
  await expect(ask()).resolves.toEqual({ response });
});

test.each([
  ['a failure', { status: 503 }],
  ['an answer without content', { body: { data: { response: null } } }],
])('%s is not shared', async (_, answer) => {
  const requests = fakeBackEnd(() => answer);
  await ask().catch(() => {});
  await ask().catch(() => {});
  expect(requests).toHaveLength(2);
});

test('ids are texts and flags are booleans, whatever the service sends', async () => {
  const sent = { id: 12, merchant_id: '3', is_deleted: 0, isOpen: 1, is_new: true, is_complete: 'STARTED', stock: 1 };
  const product = { id: 0, has_stock: 'TRUE', firstApp: 1, tags: [5, 6] };
  fakeBackEnd(() => ({ body: { data: { response: [sent, { product }] } } }));
  const { response } = await runOperation<{ response: unknown }>({ query: 'query { response }', location: 'FORMS' });
  const read = { ...sent, id: '12', is_deleted: '0', isOpen: true };
  expect(response).toEqual([read, { product: { id: 0, has_stock: true, firstApp: true, tags: ['5', '6'] } }]);
});

test('a lost connection may have taken the answer with it, so the request is sent again', async () => {
  const requests = fakeBackEnd(() => undefined);
  const lost = ask();
  tellConnection(false);
  tellConnection(true);
  await Promise.allSettled([lost, ask()]);
  expect(requests).toHaveLength(2);
});

test('the phone may send a query again, but not a mutation', async () => {
  const requests = fakeBackEnd(() => ({ body: { data: { response: 1 } } }));
  await runOperation({ query, location: 'DAYS' });
  await runOperation({ query: 'mutation addDay { response: add_day }', location: 'DAY' });
  expect(requests.map(({ headers }) => 'x-sent-once' in headers)).toEqual([false, true]);
});
