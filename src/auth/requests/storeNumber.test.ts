import { forgetPhoneAnswers } from '@/auth/state/phoneStanding';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { saveTokens } from '@/core/session/tokens';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { loadStoreNumber, numberToProve } from './storeNumber';

const account = { store: { contact_no: '09185550177' } };
const profile = { fmcg_account_id: '7', fmcg_store_id: '70', fmcg_profile: JSON.stringify({ account }) };

const other = { ...profile, fmcg_account_id: '8' };
test.each<[string, string, object | null | undefined, string | undefined, boolean]>([
  ['the number of the account', 'access', profile, '09185550177', true],
  ['no number if the service fails', 'access', undefined, undefined, false],
  ['no number if the service sends no profile', 'access', null, undefined, false],
  ['the stored number if the profile has none', 'access', { ...profile, fmcg_profile: '{}' }, '09171234567', false],
  ['the number of its account, even if the phone has the data of another one', 'access', other, '09185550177', false],
  ['the number of a profile that lacks an id', 'access', { ...profile, fmcg_store_id: null }, '09185550177', false],
  ['the entered number without a sign-in', '', profile, '09170000000', false],
])('an MPIN is checked for %s', async (_, accessToken, response, expected, isKept) => {
  keyValueStore.clearAll();
  keyValueStore.multiSet([
    [storageKeys.FMCG_ACCOUNT_ID, '7'],
    [storageKeys.CONTACT_NO, '09171234567'],
  ]);
  saveTokens({ accessToken });
  fakeBackEnd(() => (response === undefined ? undefined : { body: { data: { response } } }));
  expect(await numberToProve('09170000000')).toBe(expected);
  expect(keyValueStore.get(storageKeys.PROFILE)).toBe(isKept ? JSON.stringify(response) : '');
});

test('a late answer for the former account does not replace the number of the next one', async () => {
  keyValueStore.clearAll();
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '7');
  saveTokens({ accessToken: 'access' });
  fakeBackEnd(async () => {
    forgetPhoneAnswers('09170000000');
    keyValueStore.set(storageKeys.CONTACT_NO, '09170000000');
    return { body: { data: { response: profile } } };
  });
  await loadStoreNumber();
  expect(keyValueStore.get(storageKeys.CONTACT_NO)).toBe('09170000000');
});

test('if a sign-in by user name has stopped halfway, an MPIN is checked for the number of the account', async () => {
  keyValueStore.clearAll();
  saveTokens({ accessToken: 'access' });
  fakeBackEnd(() => ({ body: { data: { response: profile } } }));
  expect(await numberToProve('')).toBe('09185550177');
});
