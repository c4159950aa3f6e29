import { act, renderHook, waitFor } from '@testing-library/react-native';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { connectStore, dispatch, read } from '@/core/store';
import * as network from '@/platform/network';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';
import { fakeBackEnd, whenQuiet } from './fakeBackEnd';
import { cancelTransaction, doubtTransaction } from './heldTransaction';
import { useRestAPIs } from './useRestAPIs';

const baseURL = envConfig.TELCO_API_BASE_URL;
const payment = { baseURL, path: 'load', data: { amount: 50 }, otherData: { transactionType: 'TELCO_LOAD' } };
const asksForProof = { status: 402, headers: { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': 'risk-1' } };

/** The answer to the question whether the sign-in is good. */
const accepted = { body: { data: {} } };

const settle = () => act(whenQuiet);

/** A screen with the hook, and the list of callbacks that it has heard. */
const screen = () => {
  const heard: unknown[][] = [];
  const hear =
    (name: string) =>
    (...values: unknown[]) =>
      void heard.push([name, ...values]);
  const { result, unmount } = renderHook(() =>
    useRestAPIs({
      onCompleted: hear('completed'),
      onFailed: hear('failed'),
      onTimeout: hear('timeout'),
      onTransactionAuthorized: hear('authorized'),
      onTransactionRejected: hear('rejected'),
    }),
  );
  return { heard, unmount, ...result.current };
};

connectStore(createStore(combineReducers({ transactionReducer: transactionSlice.reducer })));
beforeEach(() => {
  saveTokens({ accessToken: 'old', refreshToken: 'renew' });
});

const html = '<html>Log in to this Wi-Fi</html>';
const refused = { ok: false, message: 'No stock', code: 7 };
const risk = { 'x-risk-state': 'REJECT' };
const other = { row: 3 };
const failed = (text: string, status: number, details: object) => ['failed', { text, status, details }, other] as const;

test.each([
  [200, { data: 1 }, {}, ['completed', expect.objectContaining({ ok: true, data: 1 }), other, expect.anything()]],
  [200, '', {}, ['completed', expect.objectContaining({ ok: true }), other, expect.anything()]],
  [200, { success: false, message: 'No stock' }, {}, failed('No stock', 200, expect.objectContaining({ ok: true }))],
  [200, html, {}, failed(envConfig.DEFAULT_ERROR_MESSAGE, 200, {})],
  [400, refused, {}, failed('No stock', 400, refused)],
  [400, refused, risk, ['rejected']],
  [402, refused, risk, failed('No stock', 402, refused)],
  [408, {}, {}, ['timeout', other]],
  [503, html, {}, failed(envConfig.DEFAULT_ERROR_MESSAGE, 503, {})],
] as const)(
  'an answer with %i %j %j reaches one callback, and who waits for it',
  async (status, body, headers, told) => {
    fakeBackEnd(() => ({ status, body, headers }));
    const { heard, getData, postData } = screen();
    const call = { baseURL, path: 'form', otherData: other };
    const outcomes = await act(() => Promise.all([getData(call), postData(call)]));
    expect(heard).toEqual([told, told]);
    const expected = told[0] === 'completed' ? told[1] : { error: told[0] === 'failed' ? told[1] : expect.anything() };
    expect(outcomes).toEqual([expected, expected]);
  },
);

describe('an expired sign-in', () => {
  const renewed = { data: { response: { accessToken: 'new', refreshToken: 'renew-2' } } };
  const isExpired = ({ headers }: { headers: Record<string, string> }) => headers.authorization !== 'Bearer new';

  test('is renewed once for all requests that are out, and each leaves again as it was', async () => {
    const requests = fakeBackEnd(async (asked) => {
      if (asked.name === 'refreshToken') return { body: renewed };
      await new Promise((resolve) => setTimeout(resolve, Number(asked.url.slice(-1)) * 3));
      return isExpired(asked) ? { status: 401 } : { body: { data: asked.url.slice(-2) } };
    });
    const { heard, getData, postData } = screen();
    for (let n = 10; n < 29; n++) getData({ baseURL, path: 'providers', params: { n }, otherData: { n } });
    postData({ baseURL, path: 'note/29', data: { text: 'a&b' }, isUrlEncoded: true, otherData: { n: 29 } });
    await waitFor(() => expect(heard).toHaveLength(20), { timeout: 10_000 });

    expect(requests.filter(({ name }) => name === 'refreshToken')).toHaveLength(1);
    for (const [name, result, other] of heard) {
      expect([name, result]).toEqual(['completed', expect.objectContaining({ data: `${(other as { n: number }).n}` })]);
    }
    const notes = requests.filter(({ name }) => name === 'note/29');
    expect(notes.map(({ body, headers }) => [body, headers['content-type']])).toEqual(
      Array(2).fill(['text=a%26b', 'application/x-www-form-urlencoded']),
    );
  });

  test('never sends a payment again by itself: the next tap does, with the new sign-in', async () => {
    const requests = fakeBackEnd((asked) => {
      if (asked.name === 'refreshToken') return { body: renewed };
      if (asked.name === 'whoAmI') return { body: { data: { response: {} } } };
      return isExpired(asked) ? { status: 401 } : { body: {} };
    });
    const { heard, postData } = screen();
    postData(payment);
    postData(payment);
    await settle();
    expect(requests.filter(({ name }) => name === 'load')).toHaveLength(1);
    expect(heard).toEqual([['failed', expect.objectContaining({ status: 401 }), payment.otherData]]);

    postData(payment);
    await settle();
    expect(requests.filter(({ name }) => name === 'load')).toHaveLength(2);
    expect(heard[1]?.[0]).toBe('completed');
  });

  test('is renewed before a payment leaves, when the app has been at rest', async () => {
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
    const requests = fakeBackEnd((asked) => {
      if (asked.name === 'refreshToken') return { body: renewed };
      if (asked.name === 'load') return { body: {} };
      return { body: isExpired(asked) ? { errors: [{ message: '', code: 'UNAUTHENTICATED' }] } : { data: {} } };
    });
    const { heard, getData, postData } = screen();
    // A service outside knows nothing of the sign-in.
    await act(() => getData({ baseURL: envConfig.GEOCODING_BASE_URL, path: 'json' }));
    requests.length = 0;
    postData(payment);
    await settle();
    now.mockRestore();
    expect(requests.map(({ name }) => name)).toEqual(['whoAmI', 'refreshToken', 'whoAmI', 'load']);
    expect(heard.map(([name]) => name)).toEqual(['completed', 'completed']);
  });
});

describe('a payment that its owner has to prove', () => {
  test('completes once when it is proved, and is not sent again', async () => {
    const requests = fakeBackEnd(({ name }) => (name === 'load' ? asksForProof : accepted));
    const { heard, postData } = screen();
    const other = screen();
    postData(payment);
    await settle();
    postData(payment);
    await settle();
    expect(heard).toEqual([]);
    expect(keyValueStore.get(storageKeys.X_RISK_ID)).toBe('risk-1');
    expect(read(transactionSlice.selectors.all)).toMatchObject({
      isAuthorizeTransaction: true,
      transactionType: 'TELCO_LOAD',
      endpoint: 'load',
    });

    dispatch(transaction({ isTransactionAuthorized: true }));
    dispatch(transaction({ isTransactionAuthorized: true }));
    expect(heard).toEqual([['authorized', {}, payment.otherData, true, 'load']]);
    expect(other.heard).toEqual([]);
    expect(read(transactionSlice.selectors.isAuthorizeTransaction)).toBe(false);
    expect(keyValueStore.get(storageKeys.X_RISK_ID)).toBe('');
    expect(requests.filter(({ name }) => name === 'load')).toHaveLength(1);
  });

  test('is rejected when its owner leaves, and the next one asks again under its own risk id', async () => {
    const answers = [asksForProof, { ...asksForProof, headers: { 'x-risk-state': 'AUTHORIZE' } }];
    fakeBackEnd(({ name }) => (name === 'load' ? answers.shift() : accepted));
    const { heard, postData } = screen();
    postData(payment);
    await settle();
    cancelTransaction();
    cancelTransaction();
    expect(heard).toEqual([['rejected']]);
    expect(read(transactionSlice.selectors.isAuthorizeTransaction)).toBe(false);

    postData(payment);
    await settle();
    expect(read(transactionSlice.selectors.isAuthorizeTransaction)).toBe(true);
    expect(keyValueStore.get(storageKeys.X_RISK_ID)).toBe('');
    doubtTransaction();
    cancelTransaction();
    expect(heard.slice(1)).toEqual([['timeout', payment.otherData]]);
  });

  test('waits for its turn while another one is asked for', async () => {
    fakeBackEnd(({ name }) => {
      const headers = { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': `risk-${name}` };
      return name.startsWith('load') ? { status: 402, headers } : accepted;
    });
    const [first, second] = [screen(), screen()];
    first.postData(payment);
    await settle();
    // The first one's owner is setting a new MPIN.
    dispatch(transaction({ isAuthorizeTransaction: false }));
    second.postData({ ...payment, path: 'load-2' });
    await settle();
    expect(read(transactionSlice.selectors.isAuthorizeTransaction)).toBe(false);
    dispatch(transaction({ isAuthorizeTransaction: true }));
    expect(keyValueStore.get(storageKeys.X_RISK_ID)).toBe('risk-load');

    dispatch(transaction({ isTransactionAuthorized: true }));
    expect([first.heard.length, second.heard.length]).toEqual([1, 0]);
    await settle();
    expect(keyValueStore.get(storageKeys.X_RISK_ID)).toBe('risk-load-2');
    expect(read(transactionSlice.selectors.all)).toMatchObject({
      ...{ isAuthorizeTransaction: true, isTransactionAuthorized: false, endpoint: 'load-2' },
    });
    cancelTransaction();
    expect([first.heard.length, second.heard]).toEqual([1, [['rejected']]]);
  });
});

test.each([
  ['on its way', undefined],
  ['behind the gateway', { status: 504 }],
  ['in a page that is not the answer of the service', { body: html }],
])('a payment whose answer is lost %s may have been made, so it is not told as failed', async (_, answer) => {
  fakeBackEnd(({ name }) => (name === 'load' ? answer : accepted));
  const { heard, postData } = screen();
  postData(payment);
  await settle();
  expect(heard).toEqual([['timeout', payment.otherData]]);
});

test('a late answer is told as a failure to callers without a word for it, unless they pay', async () => {
  fakeBackEnd(({ name }) => (name === 'whoAmI' ? accepted : { status: 408 }));
  const onFailed = jest.fn();
  const { result } = renderHook(() => useRestAPIs({ onCompleted: jest.fn(), onFailed }));
  result.current.postData(payment);
  result.current.postData({ baseURL, path: 'note' });
  await settle();
  expect(onFailed.mock.calls).toEqual([[expect.objectContaining({ status: 408 }), {}]]);
});

test('a payment that waits for its way never leaves with the sign-in of the next account', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  const requests = fakeBackEnd(({ name }) => {
    if (name === 'whoAmI') {
      sessionOperations.signOut();
      saveTokens({ accessToken: 'next', refreshToken: 'next' });
    }
    return { body: { data: {} } };
  });
  const { postData } = screen();
  postData(payment);
  await settle();
  now.mockRestore();
  expect(requests.map(({ name }) => name)).toEqual(['whoAmI']);
});

test('a payment without a connection does not leave, and is told as failed', async () => {
  const requests = fakeBackEnd(() => ({}));
  jest.spyOn(network, 'readNetworkState').mockResolvedValueOnce({ isConnected: false } as never);
  const { heard, postData } = screen();
  postData(payment);
  await settle();
  expect([requests, heard.map(([name]) => name)]).toEqual([[], ['failed']]);
});

test('an error in the callback of a carried-out POST is not reported as its failure', async () => {
  fakeBackEnd(() => ({ body: { success: true, data: {} } }));
  const onFailed = jest.fn();
  const onCompleted = () => {
    throw new Error('The screen has a fault');
  };
  const { result } = renderHook(() => useRestAPIs({ onCompleted, onFailed }));
  result.current.postData(payment);
  await settle();
  expect(onFailed).not.toHaveBeenCalled();
  result.current.getData({ baseURL, path: 'providers' });
  await settle();
  expect(onFailed).toHaveBeenCalledTimes(1);
});
