import type { FmcgProfile, ProfileRecord } from '@/contract/records/profile';
import { parseJSONObjectString } from './json';

const cookiePrefix = 'PHPSESSID=';

/** A stored profile in the form that screens read. Missing fields are empty. */
export const describeProfile = (stored: Partial<ProfileRecord>) => {
  const fmcg_profile = parseJSONObjectString<FmcgProfile>(stored.fmcg_profile);
  const { referral_code = '', referral_msg = '' } = fmcg_profile.account?.store ?? {};
  const cookie = stored.fmcg_cookie ?? '';
  return {
    _store: stored.store ?? {},
    name: stored.name ?? '',
    fmcg_profile,
    vantiro_partner: parseJSONObjectString(stored.vantiro_partner),
    fmcg_account_id: stored.fmcg_account_id,
    fmcg_store_id: stored.fmcg_store_id,
    fmcg_token: stored.fmcg_token,
    fmcg_cookie: !cookie || cookie.includes(cookiePrefix) ? cookie : cookiePrefix + cookie,
    cookie: cookie.replace(cookiePrefix, ''),
    referral_code,
    referral_msg,
  };
};
