import { isCurrent, moveAccountAnswer, newQuestion } from '@/auth/state/phoneStanding';
import { saveAuthInfo } from '@/auth/state/profileCache';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProfileRecord } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { getLiveAccessToken } from '@/core/session/tokens';
import { describeProfile } from '@/core/values/profile';
import { resultOrTimeout } from '@/platform/device/idle';
import { runOperation } from '@/services/requests/runOperation';
import { GET_BIG_PROFILE } from './authGraphqlDocuments';

const storedNumber = () => String(keyValueStore.get(storageKeys.CONTACT_NO));

/**
 * Loads the signed-in store's mobile number, because the owner may have changed it on another phone. If that fails, the
 * stored number stays.
 */
export const loadStoreNumber = async () => {
  const question = newQuestion();
  try {
    const { response } = await runOperation<{ response?: ProfileRecord | null }>({
      query: GET_BIG_PROFILE,
      location: 'GET_BIG_PROFILE',
    });
    if (!isCurrent(question)) return;
    const { fmcg_profile, fmcg_account_id, fmcg_store_id } = describeProfile(response ?? {});
    // If the last sign-in stopped halfway, the phone may still have the data of another account. Don't mix the two.
    const known = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
    if (!fmcg_account_id || (known && fmcg_account_id !== known)) return;
    // The stored profile must never lack an id, because the next start would then sign the owner out.
    if (!fmcg_store_id || !fmcg_profile.account?.store?.contact_no) return;
    const oldNumber = storedNumber();
    saveAuthInfo({ response, setOtpRefresh: '' });
    moveAccountAnswer(oldNumber);
  } catch {
    // The request has already reported the error.
  }
};

/**
 * Returns the number with which to check an MPIN or to ask for a code. For a signed-in store, this is the number of its
 * account. Otherwise, it is the number that was `entered`.
 */
export const numberToProve = async (entered: string) => {
  if (!getLiveAccessToken()) return entered;
  await resultOrTimeout(loadStoreNumber());
  return storedNumber() || entered;
};
