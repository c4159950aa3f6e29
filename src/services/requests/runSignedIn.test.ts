import { gateNow, sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { fakeBackEnd } from './fakeBackEnd';
import { runOperation } from './runOperation';
import { sendSignedIn } from './sendSignedIn';

const renewed = { body: { data: { response: { accessToken: 'new', refreshToken: 'next' } } } };
const rest = { baseURL: envConfig.TELCO_API_BASE_URL, path: 'asked' };
const codeCheck = 'mutation asked($otp: String!) { response: check(otp: $otp) }';

test.each([
  ['a read', 3, { status: 403, body: { message: 'No' } }, () => sendSignedIn(rest)],
  [
    'a payment',
    1,
    { status: 403, body: { message: 'No' } },
    () => sendSignedIn({ ...rest, requestType: 'POST' }, true),
  ],
  [
    'a code',
    1,
    { status: 401, body: { errors: [{ message: 'No' }] } },
    () => runOperation({ query: codeCheck, location: 'CODE' }),
  ],
] as const)(
  '%s (sent %i×) can be refused as if the sign-in had expired. Then its owner reads why, and stays signed in',
  async (_, times, refusal, send) => {
    sessionOperations.signIn('old');
    sessionOperations.setMPINVerified(true);
    saveTokens({ accessToken: 'old', refreshToken: 'renew' });
    const requests = fakeBackEnd(({ name }) => {
      if (name === 'refreshToken') return renewed;
      return name === 'asked' ? refusal : { body: { data: {} } };
    });
    await expect(send()).rejects.toMatchObject({ message: 'No', isRefusal: true });
    expect([requests.filter(({ name }) => name === 'asked').length, gateNow()]).toEqual([times, 'open']);
  },
);
