import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { fakeBackEnd } from './fakeBackEnd';
import { refusalOf } from './requestFailure';
import { runOperation } from './runOperation';
import { sendSignedIn } from './sendSignedIn';

const refused = { errors: [{ message: 'No' }] };

test.each([
  [200, refused, 'No'],
  [400, refused, 'No'],
  [400, { message: 'No' }, 'No'],
  [408, refused, undefined],
  [429, refused, undefined],
  [429, { message: 'No' }, undefined],
  [500, refused, 'No'],
  [503, refused, undefined],
  [503, { message: 'No' }, undefined],
])('the status %i with %j gives the reason %s for a refusal', async (status, body, reason) => {
  sessionOperations.signIn('token');
  fakeBackEnd(() => ({ status, body }));
  const failure = await runOperation({ query: 'mutation change { response: change }', location: 'CHANGE' }).catch(
    (error) => error,
  );
  expect(refusalOf(failure)).toBe(reason);
});

const words = 'No such account';
const general = envConfig.DEFAULT_ERROR_MESSAGE;

test.each([
  [words, { status: 400, body: { message: words, error: 'Bad Request' } }],
  [words, { status: 400, body: { error: words } }],
  [words, { status: 400, body: { error: { error: { message: words } } } }],
  [words, { status: 422, body: { errors: [{ message: words }] } }],
  [words, { status: 422, body: { errors: [words] } }],
  [words, { status: 400, body: { data: { message: words } } }],
  [words, { body: { success: false, error: { message: words } } }],
  [words, { body: { success: false, data: { message: words } } }],
  [general, { status: 400, body: { message: { code: 7 } } }],
  [general, { status: 503, body: { message: 'connect ECONNREFUSED' } }],
])('the owner reads "%s" after %j', async (message, answer) => {
  fakeBackEnd(() => answer);
  const request = { baseURL: envConfig.TELCO_API_BASE_URL, path: 'asked' };
  await expect(sendSignedIn(request)).rejects.toThrow(message);
});
