import { envConfig } from '@/core/settings/envConfig';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { sendRest } from './sendRest';

const request = { method: 'GET', baseURL: 'http://app/services/load/', path: '/providers', headers: {} } as const;

test('a request that gets no answer in time ends as timed out; one without a connection says so', async () => {
  fakeBackEnd(() => new Promise(() => {}));
  await expect(sendRest({ ...request, timeout: 10 })).rejects.toMatchObject({
    networkError: { statusCode: envConfig.HTTP_STATUS_CODE_TIMEOUT },
  });
  // If a request is aborted, a phone returns the part of the answer that has already arrived.
  globalThis.fetch = async (_, { signal } = {}) =>
    ({
      status: 200,
      headers: new Headers(),
      text: () => new Promise((resolve) => signal?.addEventListener('abort', () => resolve(''))),
    }) as Response;
  await expect(sendRest({ ...request, timeout: 10 })).rejects.toMatchObject({
    networkError: { statusCode: envConfig.HTTP_STATUS_CODE_TIMEOUT },
  });
  fakeBackEnd(() => undefined);
  await expect(sendRest(request)).rejects.toMatchObject({
    networkError: { message: envConfig.DEFAULT_NO_NETWORK_MESSAGE, headers: {} },
  });
});

test('an answer is still used if the phone has slept while waiting for it', async () => {
  const start = Date.now();
  let hours = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => start + ++hours * 3_600_000);
  fakeBackEnd(() => new Promise((resolve) => setTimeout(() => resolve({ body: { isThere: true } }), 50)));
  await expect(sendRest({ ...request, timeout: 10 })).resolves.toMatchObject({ status: 200 });
  jest.restoreAllMocks();
});

test('an address has one slash between its parts, and its fields escaped', async () => {
  const requests = fakeBackEnd(() => ({ body: {} }));
  await sendRest({ ...request, params: { ids: '[1,2]', name: 'Aling Nena & co', none: undefined } });
  expect(requests[0]?.url).toBe('http://app/services/load/providers?ids=%5B1%2C2%5D&name=Aling%20Nena%20%26%20co');
});

test.each([
  [
    'null fields of the data are left out',
    { message: null, data: { name: null, id: 1 } },
    { ok: true, data: { id: 1 } },
  ],
  ['null in place of all data is an answer', { data: null }, { ok: true, data: null }],
  ['an answer without data has none', {}, { ok: true }],
])('%s', async (_, body, read) => {
  fakeBackEnd(() => ({ body }));
  expect(JSON.parse(JSON.stringify((await sendRest(request)).data))).toEqual(read);
});
