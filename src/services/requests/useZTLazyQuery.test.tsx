import { act, renderHook } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { gateNow, sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { fakeBackEnd, whenNoRequestRuns } from './fakeBackEnd';
import { answered } from './requestFailure';
import { SignInLost } from './runSignedIn';
import { eServicesGetRequest } from './sending/eServicesGetRequest';
import { nonEServicesGetRequest } from './sending/nonEServicesGetRequest';
import { useZTLazyQuery } from './useZTLazyQuery';
import { useZTMutation } from './useZTMutation';

const after = (work: () => void) =>
  act(async () => {
    work();
    await whenNoRequestRuns();
  });
const unauthenticated = { body: { errors: [{ message: 'Please sign in again.', code: 'UNAUTHENTICATED' }] } };
const query = 'query getThing($id: Int) { response: get_thing(id: $id) }';

beforeEach(() => {
  sessionOperations.signIn('old');
  sessionOperations.setMPINVerified(true);
  saveTokens({ accessToken: 'old', refreshToken: 'renew' });
  keyValueStore.set(storageKeys.CONTACT_NO, '09171234567');
});

const hook = (location: string) => {
  const onCompleted = jest.fn();
  const onError = jest.fn();
  const { result, unmount } = renderHook(() => useZTLazyQuery({ query, location, onCompleted, onError }));
  return { result, unmount, onCompleted, onError };
};

test('several runs at the same time each report their own answer, and the state is that of the latest', async () => {
  const { result, onCompleted } = hook('THING');
  fakeBackEnd(async ({ body }) => {
    const { id } = JSON.parse(body as string).variables;
    // The first request is answered last.
    while (id === 1 && !onCompleted.mock.calls.length) await new Promise((resolve) => setTimeout(resolve));
    return { body: { data: { response: id } } };
  });
  const outcomes = await act(() => Promise.all([1, 2].map((id) => result.current.queryData({ variables: { id } }))));
  expect(outcomes).toEqual([{ data: { response: 1 } }, { data: { response: 2 } }]);
  expect(onCompleted.mock.calls).toEqual([
    [{ response: 2 }, { id: 2 }],
    [{ response: 1 }, { id: 1 }],
  ]);
  expect(result.current).toMatchObject({ data: { response: 2 }, loading: false, called: true });
});

test.each([
  unauthenticated,
  { body: { errors: [{ message: 'Unknown token', code: 'MS-TOKEN-001' }] } },
  { status: 400, body: { message: 'Unknown token' } },
])(
  'a sign-in that can not be renewed (%j) leads to the login once, after three runs, and only the start is told',
  async (refusal) => {
    const requests = fakeBackEnd(({ name }) => (name === 'refreshToken' ? refusal : unauthenticated));
    const screens = ['THING', 'OTHER', 'GET_DEVICE_STATUS'].map(hook);
    await after(() => {
      for (const { result } of screens) result.current.queryData();
    });
    expect(requests.filter(({ name }) => name === 'getThing')).toHaveLength(9);
    expect(screens.map(({ onError }) => onError.mock.calls)).toMatchObject([[], [], [[{ isRefusal: false }]]]);
    expect(gateNow()).toBe('expired');
    // After the next start, the owner still has to sign in, even without a connection.
    keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '7');
    sessionOperations.bootAppCheckToken();
    expect(gateNow()).toBe('expired');
  },
);

test('after a new sign-in, the refusal of an old request does not ask for another one', async () => {
  fakeBackEnd(({ name }) => {
    if (name === 'getThing') return unauthenticated;
    sessionOperations.setTokenExpired(true);
    sessionOperations.signIn('newer');
    sessionOperations.setMPINVerified(true);
    return unauthenticated;
  });
  const { result } = hook('THING');
  await after(() => result.current.queryData());
  expect(gateNow()).toBe('open');
});

const news = { data: { response: 'news' } };
const noNetwork = { error: expect.objectContaining({ message: envConfig.DEFAULT_NO_NETWORK_MESSAGE }) };

const signInLost = { error: expect.any(SignInLost) };

test.each([
  [2, { status: 503 }, news, 'open'],
  [3, { status: 503 }, noNetwork, 'open'],
  [3, { body: { errors: [{ message: '', code: 'INTERNAL_SERVER_ERROR' }] } }, noNetwork, 'open'],
  [3, { status: 429, body: { errors: [{ message: 'Busy' }] } }, noNetwork, 'open'],
  [1, { status: 408, body: { errors: [{ message: 'Too late' }] } }, noNetwork, 'open'],
  [2, { body: { data: { response: null } } }, news, 'open'],
  [99, { body: { data: { response: null } } }, signInLost, 'expired'],
])(
  'a renewal that fails %i times by %j is tried again, and an outage is never taken for a refusal',
  async (outages, outage, outcome, gate) => {
    let left = outages;
    fakeBackEnd(({ name, headers }) => {
      if (name === 'getThing')
        return headers.authorization === 'Bearer new' ? { body: { data: { response: 'news' } } } : { status: 401 };
      return left-- > 0 ? outage : { body: { data: { response: { accessToken: 'new', refreshToken: 'next' } } } };
    });
    const { result } = hook('THING');
    jest.useFakeTimers();
    const [told] = await act(() => Promise.all([result.current.queryData(), jest.advanceTimersByTimeAsync(20_000)]));
    jest.useRealTimers();
    expect([told, gateNow()]).toEqual([outcome, gate]);
  },
);

test('without a sign-in, a refusal is an ordinary failure', async () => {
  sessionOperations.signOut();
  const requests = fakeBackEnd(() => unauthenticated);
  const { result, onError } = hook('GET_AUTH_METHODS');
  await after(() => result.current.queryData());
  expect(requests).toHaveLength(1);
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ message: 'Please sign in again.' }));
});

test("an answer for an account that has signed out doesn't reach the next one", async () => {
  const requests = fakeBackEnd(async () => {
    await new Promise((resolve) => setTimeout(resolve));
    sessionOperations.signOut();
    return { body: { data: { response: 'of the first account' } } };
  });
  const { result, onCompleted, onError } = hook('THING');
  const get = { baseURL: envConfig.TELCO_API_BASE_URL, path: 'providers', successCallback: onCompleted };
  await after(() => {
    result.current.queryData();
    eServicesGetRequest({ ...get, failCallback: onError });
    nonEServicesGetRequest({ ...get, failCallback: onError });
  });
  expect(requests).toHaveLength(3);
  expect([onCompleted.mock.calls, onError.mock.calls]).toEqual([[], []]);
});

const change = { query: 'mutation verify { response: verify }', location: 'VERIFY' };

test.each([unauthenticated, { status: 401, body: { message: 'Please sign in again.' } }])(
  'after the sign-in has ended, the login hears of a refused number or code (%j), and closed screens hear nothing',
  async (refusal) => {
    sessionOperations.setTokenExpired(true);
    const requests = fakeBackEnd(() => refusal);
    const closed = hook('THING');
    const number = hook('VERIFY_MOBILE_NUMBER');
    const onError = jest.fn();
    const { result } = renderHook(() => useZTMutation({ ...change, onError }));
    await after(() => {
      closed.result.current.queryData();
      number.result.current.queryData();
      result.current.queryData();
    });
    expect([requests.length, closed.onError.mock.calls]).toEqual([3, []]);
    const told = expect.objectContaining({ message: 'Please sign in again.', isRefusal: true });
    expect([onError, number.onError].map(({ mock }) => mock.calls[0]?.[0])).toEqual([told, told]);
  },
);

test('a wrong MPIN is sent once, with a valid sign-in, even if the service calls it a missing one', async () => {
  const requests = fakeBackEnd(({ name, headers }) => {
    if (name === 'refreshToken') return { body: { data: { response: { accessToken: 'new', refreshToken: 'next' } } } };
    return name === 'verify' || headers.authorization !== 'Bearer new' ? unauthenticated : { body: { data: {} } };
  });
  const onError = jest.fn();
  const { result } = renderHook(() => useZTMutation({ ...change, isProof: true, onError }));
  await after(() => result.current.queryData());
  const sent = requests.filter(({ name }) => name === 'verify').map(({ headers }) => headers.authorization);
  expect([sent, onError.mock.calls.length, gateNow()]).toEqual([['Bearer new'], 1, 'open']);
});

test('a mutation is sent once, however many taps and screens ask for it, and each screen is told once', async () => {
  const requests = fakeBackEnd(() => ({ body: { data: { response: {} } } }));
  const heard = [jest.fn(), jest.fn()];
  const screens = heard.map((onCompleted) => renderHook(() => useZTMutation({ ...change, onCompleted })).result);
  await after(() => {
    for (const { current } of [...screens, ...screens]) current.queryData();
  });
  expect([requests.length, ...heard.map(({ mock }) => mock.calls.length)]).toEqual([1, 1, 1]);
  await after(() => screens[0]?.current.queryData());
  expect(requests).toHaveLength(2);
});

test.each([
  ['no content that is needed', { body: { data: { response: null } } }, false],
  ['an error', { body: { errors: [{ message: 'No' }] } }, true],
  ['nothing in time', { status: 408 }, false],
  ['a fault of its own', { status: 500, body: { success: false } }, false],
])('a mutation that is answered with %s has failed', async (_, answer, isRefusal) => {
  fakeBackEnd(() => answer);
  const onError = jest.fn();
  const onCompleted = ({ response }: { response?: object }) => answered(response);
  const { result } = renderHook(() => useZTMutation({ ...change, onCompleted, onError }));
  const { error } = await act(() => result.current.queryData());
  expect(error).toMatchObject({ message: expect.stringMatching(/./), isRefusal });
  expect(onError.mock.calls).toEqual([[error]]);
});
