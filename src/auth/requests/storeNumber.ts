import { toSentNumber } from '@/auth/rules/sentNumber';
import { isCurrent, moveAccountAnswer, newQuestion } from '@/auth/state/phoneStanding';
import { saveAuthInfo } from '@/auth/state/profileCache';
import { texts } from '@/auth/texts';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProfileRecord } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { getLiveAccessToken } from '@/core/session/tokens';
import { describeProfile } from '@/core/values/profile';
import { RequestFailure } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { GET_BIG_PROFILE } from './authGraphqlDocuments';

const storedNumber = () => String(keyValueStore.get(storageKeys.CONTACT_NO));

/**
 * Loads the signed-in store's mobile number, because the owner may have changed it on another phone. If that fails, this
 * returns undefined, and the stored number stays.
 */
export const loadStoreNumber = async () => {
  const question = newQuestion();
  try {
    const { response } = await runOperation<{ response?: ProfileRecord | null }>({
      query: GET_BIG_PROFILE,
      location: 'GET_BIG_PROFILE',
    });
    if (!response || !isCurrent(question)) return;
    const { fmcg_profile, fmcg_account_id, fmcg_store_id } = describeProfile(response);
    const number = fmcg_profile.account?.store?.contact_no;
    // If the last sign-in stopped halfway, the phone may still have the data of another account. Don't mix the two.
    const known = String(keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID)) || fmcg_account_id;
    // The stored profile must never lack an id, because the next start would then sign the owner out.
    if (number && fmcg_account_id && fmcg_account_id === known && fmcg_store_id) {
      const oldNumber = storedNumber();
      saveAuthInfo({ response, setOtpRefresh: '' });
      moveAccountAnswer(oldNumber);
    }
    // A service that leaves the number out must not keep the owner out.
    return number || storedNumber();
  } catch {
    // The request has already reported the error.
  }
};

/** The failure if the app doesn't know the store's number, because the service hasn't answered. */
export const numberUnknown = new RequestFailure({
  networkError: { message: texts.CHECK_NETWORK_CONNECTION, headers: {} },
});

/**
 * Returns the number to send with an MPIN, a code, or a request for a code. For a signed-in store, this is the number of
 * its account. It is undefined if the service doesn't answer. Then send nothing: another store may have the stored number
 * by now, and its owner could get in. Without a sign-in, it is the number that was `entered`.
 */
export const numberToProve = async (entered: string) => {
  const number = getLiveAccessToken() ? await loadStoreNumber() : entered;
  // A service may compare texts, so every request has to send the number in the same form.
  return number === undefined ? undefined : toSentNumber(number);
};
