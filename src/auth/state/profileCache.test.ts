import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { saveTokens } from '@/core/session/tokens';
import { clearProfile, saveAuthInfo } from './profileCache';

const { CONTACT_NO, USER_NAME, FMCG_ACCOUNT_ID, COOKIE, FMCG_COOKIE, OTP_REFRESHED, PROFILE } = storageKeys;
const stored = (...keys: string[]) => keys.map(keyValueStore.get);

const account = { username: 'nena', store: { contact_no: '+63 917 123 4567' } };
const response = {
  fmcg_account_id: '7',
  fmcg_cookie: 'PHPSESSID=abc',
  fmcg_profile: JSON.stringify({ account }),
} as never;

beforeEach(() => keyValueStore.clearAll());

test('a profile is stored in the fields that requests need; removing it keeps the number for the next sign-in', () => {
  saveTokens({ accessToken: 'access' });
  const pushToSignIn = jest.fn();
  saveAuthInfo({ response, pushToSignIn });
  expect(stored(CONTACT_NO, USER_NAME, FMCG_ACCOUNT_ID, COOKIE, FMCG_COOKIE, OTP_REFRESHED)).toEqual([
    '09171234567',
    'nena',
    '7',
    'abc',
    'PHPSESSID=abc',
    'FALSE',
  ]);
  expect(pushToSignIn.mock.calls).toEqual([['access']]);

  clearProfile();
  expect(stored(CONTACT_NO, FMCG_ACCOUNT_ID, COOKIE, PROFILE)).toEqual(['09171234567', '', '', '{}']);
});

test.each([
  ['7', 'nena'],
  ['8', ''],
])('if the profile of account %s has no user name, the stored name is %j', (fmcg_account_id, name) => {
  saveTokens({ accessToken: 'access' });
  for (const answer of [response, { fmcg_account_id } as never]) saveAuthInfo({ response: answer });
  expect(stored(CONTACT_NO, USER_NAME)).toEqual(['09171234567', name]);
});

test.each([
  ['there is no answer', null, 'access', 'response undefined'],
  ['nobody is signed in', response, '', 'No access token saved'],
  ['the next step fails', response, 'access', 'Error processing cache'],
])('the caller is told once if %s', (_, answer, accessToken, reason) => {
  saveTokens({ accessToken });
  const pushToSignIn = () => {
    throw new Error();
  };
  const told = jest.fn();
  for (const message of ['', 'Log in again']) {
    saveAuthInfo({ response: answer, message, pushToSignIn, handleErroStoringInCache: told });
  }
  expect(told.mock.calls.map(([{ toastMessage }]) => toastMessage)).toEqual([
    `Upgrade caching: ${reason}`,
    'Log in again',
  ]);
});
