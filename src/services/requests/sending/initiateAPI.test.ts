import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { sentOnce } from '@/platform/links/sentOnce';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { initiateAPI } from './initiateAPI';

const own = { authorization: 'Bearer access', uuid: 'device' };
const json = 'application/json';

test.each([
  ['a GET', 'TELCO_API_BASE_URL', {}, own],
  ['a POST', 'TELCO_API_BASE_URL', { requestType: 'POST' }, { ...own, ...sentOnce, 'content-type': json }],
  ['a form', 'TELCO_API_BASE_URL', { requestType: 'POST', params: new FormData() }, { ...own, ...sentOnce }],
  [
    'own headers',
    'TELCO_API_BASE_URL',
    { additionalHeaders: { 'Content-Type': 'text/plain' } },
    { ...own, 'content-type': 'text/plain' },
  ],
  ['a request before the sign-in', 'SIGNUP_TESTING_ZT', { isSignedIn: false }, { uuid: 'device' }],
  ['the map service', 'GEOCODING_BASE_URL', {}, { 'content-type': json }],
  ['the store page', 'PLAY_STORE_ZT_BASE_URL', {}, { 'user-agent': expect.any(String) }],
] as const)('%s carries what its service needs, and no more', async (_, service, request, headers) => {
  keyValueStore.set(storageKeys.DEVICE_ID, 'device');
  saveTokens({ accessToken: 'access' });
  const requests = fakeBackEnd(() => ({ body: {} }));
  await initiateAPI({ baseURL: envConfig[service], path: 'path', ...request });
  const isOwn = 'uuid' in headers;
  expect(requests[0]?.headers).toEqual({ ...(isOwn && envConfig.HTTP_HEADERS_FOR_MESSAGES), ...headers });
});
