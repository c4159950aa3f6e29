import { act, renderHook, waitFor } from '@testing-library/react-native';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';
import { fakeBackEnd, whenNoRequestRuns } from './fakeBackEnd';
import { useRestAPIs } from './useRestAPIs';

const baseURL = envConfig.TELCO_API_BASE_URL;

const settle = () => act(whenNoRequestRuns);

/** A screen with the hook, and the list of callbacks that have run. */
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
    }),
  );
  return { heard, unmount, ...result.current };
};

beforeEach(() => {
  saveTokens({ accessToken: 'old', refreshToken: 'renew' });
});

const html = '<html>Log in to this Wi-Fi</html>';
const refused = { ok: false, message: 'No stock', code: 7 };
const other = { row: 3 };
const failed = (text: string, status: number, details: object, isRefusal = false) =>
  ['failed', { text, status, details, isRefusal }, other] as const;

test.each([
  [200, { data: 1 }, {}, ['completed', expect.objectContaining({ ok: true, data: 1 }), other, expect.anything()]],
  [
    200,
    { success: '0', message: 'No stock' },
    {},
    failed('No stock', 200, expect.objectContaining({ ok: true }), true),
  ],
  [200, html, {}, failed(envConfig.DEFAULT_ERROR_MESSAGE, 200, {})],
  [400, refused, {}, failed('No stock', 400, refused, true)],
  [402, refused, {}, failed('No stock', 402, refused, true)],
  [408, {}, {}, ['timeout', other]],
  [503, html, {}, failed(envConfig.DEFAULT_ERROR_MESSAGE, 503, {})],
] as const)(
  'an answer with %i %j %j reaches one callback, and the caller that waits for it',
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

test('an answer without a text is enough for a POST, but a GET was cut off', async () => {
  fakeBackEnd(() => ({ body: '' }));
  const { heard, getData, postData } = screen();
  await act(() => getData({ baseURL, path: 'form' }));
  await act(() => postData({ baseURL, path: 'form' }));
  expect(heard.map(([end]) => end)).toEqual(['failed', 'completed']);
});

const renewed = { data: { response: { accessToken: 'new', refreshToken: 'renew-2' } } };
const isExpired = ({ headers }: { headers: Record<string, string> }) => headers.authorization !== 'Bearer new';

test('an expired sign-in is renewed once for all running requests, and each is sent again unchanged', async () => {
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

test('if a caller has no callback for a late answer, the answer counts as a failure', async () => {
  fakeBackEnd(() => ({ status: 408 }));
  const onFailed = jest.fn();
  const { result } = renderHook(() => useRestAPIs({ onCompleted: jest.fn(), onFailed }));
  result.current.postData({ baseURL, path: 'note' });
  await settle();
  expect(onFailed.mock.calls).toEqual([[expect.objectContaining({ status: 408 }), {}]]);
});

test('an error in the callback of a successful POST does not count as a failed POST', async () => {
  fakeBackEnd(() => ({ body: { success: true, data: {} } }));
  const onFailed = jest.fn();
  const onCompleted = () => {
    throw new Error('The screen has a fault');
  };
  const { result } = renderHook(() => useRestAPIs({ onCompleted, onFailed }));
  result.current.postData({ baseURL, path: 'note' });
  await settle();
  expect(onFailed).not.toHaveBeenCalled();
  result.current.getData({ baseURL, path: 'providers' });
  await settle();
  expect(onFailed).toHaveBeenCalledTimes(1);
});

test('a request that the back end holds back is sent again once the owner has verified it', async () => {
  connectSlices(transactionSlice);
  const headers = { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': 'risk-1' };
  const requests = fakeBackEnd(() => (requests.length > 1 ? { body: { data: 1 } } : { status: 402, headers }));
  const { heard, postData } = screen();
  postData({ baseURL, path: 'check' });
  await settle();
  expect(heard).toEqual([]);
  dispatch(transaction({ isTransactionAuthorized: true }));
  await settle();
  expect(heard).toEqual([['completed', expect.objectContaining({ data: 1 }), {}, expect.anything()]]);
});
