import type { Numeric } from '@/contract/records/values';
import { envConfig } from '@/core/settings/envConfig';
import { noneIfRefused } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface Answer {
  list?: readonly ({ account_id?: Numeric } | null)[];
}

/** Finds the account of the store with this mobile number. Returns nothing if no store has it. */
export const findStoreAccount = async (mobileNumber: string) => {
  const answer = await sendSignedIn<Answer | null>({
    baseURL: envConfig.LUMO_TESTING_ZT,
    path: `api/store/get-store-info-by-contact-num/${mobileNumber}`,
  }).catch(noneIfRefused);
  return answer?.data?.list?.[0]?.account_id;
};
