import { gateNow, sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { fakeBackEnd } from './fakeBackEnd';
import { runOperation } from './runOperation';
import { renewTokens } from './sending/signInRenewal';
import { sendSignedIn } from './sendSignedIn';

const renewed = { body: { data: { response: { accessToken: 'new', refreshToken: 'next' } } } };
const rest = { baseURL: envConfig.TELCO_API_BASE_URL, path: 'asked' };
const change = { query: 'mutation asked { response: change }', location: 'CHANGE' };
const refused = { message: 'No', errors: [{ message: 'No' }] };
const pay = () => sendSignedIn({ ...rest, requestType: 'POST' }, true);
const notSent = 'Hindi pa ito naipadala. Subukan ulit.';

test.each([
  ['a read', 2, 403, 'No', () => sendSignedIn(rest)],
  ['a change', 2, 401, 'No', () => runOperation(change)],
  ['a payment', 1, 403, 'No', pay],
  ['a payment that only needs a new sign-in', 1, 401, notSent, pay],
  ['a code', 1, 401, 'No', () => runOperation({ ...change, isProof: true })],
] as const)(
  '%s (sent %i×) can be refused as if the sign-in had expired. Then its owner reads why, and stays signed in',
  async (_, times, status, message, send) => {
    sessionOperations.signIn('old');
    sessionOperations.setMPINVerified(true);
    saveTokens({ accessToken: 'old', refreshToken: 'renew' });
    const requests = fakeBackEnd(({ name }) => {
      if (name === 'refreshToken') return renewed;
      return name === 'asked' ? { status, body: refused } : { body: { data: {} } };
    });
    await expect(send()).rejects.toMatchObject({ message, isRefusal: true });
    expect([requests.filter(({ name }) => name === 'asked').length, gateNow()]).toEqual([times, 'open']);
  },
);

test('a service that refuses a store does not make the app renew the sign-in with each request', async () => {
  sessionOperations.signOut();
  saveTokens({ accessToken: 'old', refreshToken: 'renew' });
  const requests = fakeBackEnd(({ name }) => (name === 'refreshToken' ? renewed : { status: 403, body: refused }));
  for (let times = 0; times < 3; times++) await expect(sendSignedIn(rest)).rejects.toMatchObject({ message: 'No' });
  expect(requests.filter(({ name }) => name === 'refreshToken').length).toBeLessThan(2);
});

test('a store that has just got a right gets a sign-in with it, even if the last renewal was a moment ago', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  saveTokens({ accessToken: 'old', refreshToken: 'renew' });
  let renewals = 0;
  fakeBackEnd(({ name }) => {
    if (name !== 'refreshToken') return renewals < 2 ? { status: 403, body: refused } : {};
    renewals += 1;
    return { body: { data: { response: { accessToken: `new ${renewals}`, refreshToken: 'next' } } } };
  });
  await renewTokens();
  expect(await sendSignedIn(rest)).toMatchObject({ ok: true });
});

test('an owner whose store is refused stays signed in, even if other requests renew the sign-in all the time', async () => {
  sessionOperations.signIn('old');
  sessionOperations.setMPINVerified(true);
  saveTokens({ accessToken: 'old', refreshToken: 'renew' });
  let renewals = 0;
  fakeBackEnd(({ name }) => {
    if (name !== 'asked') return { body: { data: {} } };
    renewals += 1;
    saveTokens({ accessToken: `newer ${renewals}` });
    return { status: 403, body: refused };
  });
  await expect(sendSignedIn(rest)).rejects.toMatchObject({ message: 'No' });
  expect(gateNow()).toBe('open');
});
