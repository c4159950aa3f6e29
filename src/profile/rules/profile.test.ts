import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getProfile } from './profile';

const store = (profile: object) => keyValueStore.set(storageKeys.PROFILE, JSON.stringify(profile));

test.each([
  ['abc', 'PHPSESSID=abc', 'abc'],
  ['PHPSESSID=abc', 'PHPSESSID=abc', 'abc'],
  ['', '', ''],
])('the cookie %j is given with and without its prefix', (fmcg_cookie, withPrefix, bare) => {
  store({ fmcg_cookie });
  expect(getProfile()).toMatchObject({ fmcg_cookie: withPrefix, cookie: bare });
});

test('the referral is read from the account, and a broken one gives empty texts', () => {
  const account = { store: { referral_code: 'R1', referral_msg: 'Hi' } };
  store({ fmcg_account_id: '7', fmcg_profile: JSON.stringify({ account }) });
  expect(getProfile()).toMatchObject({ fmcg_account_id: '7', referral_code: 'R1', referral_msg: 'Hi' });
  store({ fmcg_profile: '{' });
  expect(getProfile()).toMatchObject({ fmcg_profile: {}, referral_code: '', referral_msg: '' });
});
