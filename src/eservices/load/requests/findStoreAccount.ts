import type { Numeric } from '@/contract/records/values';
import { envConfig } from '@/core/settings/envConfig';
import { refusalOf } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface Answer {
  list?: readonly ({ account_id?: Numeric } | null)[];
}

/** Finds the account of the store with this mobile number. Returns nothing if no store has it. */
export const findStoreAccount = async (mobileNumber: string) => {
  const request = {
    baseURL: envConfig.LUMO_TESTING_ZT,
    path: `api/store/get-store-info-by-contact-num/${mobileNumber}`,
  };
  const answer = await sendSignedIn<Answer | null>(request).catch((failure) => {
    // Some services refuse a number that no store has.
    if (refusalOf(failure) === undefined) throw failure;
  });
  return answer?.data?.list?.[0]?.account_id;
};
