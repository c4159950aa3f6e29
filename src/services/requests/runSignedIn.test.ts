import { gateNow, sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { fakeBackEnd } from './fakeBackEnd';
import { runOperation } from './runOperation';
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
