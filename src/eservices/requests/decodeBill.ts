import { storageKeys } from '@/contract/names/storageKeys';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { Numeric } from '@/contract/records/values';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

/**
 * Sends the code on a bill to the service, which decodes it. Returns a JSON text with a value for each key of the form.
 * Throws if the answer is empty.
 */
export const decodeBill = async ({ billerID, code }: { billerID?: Numeric; code: string }) => {
  const { data } = await sendSignedIn<string | null>({
    baseURL: envConfig.BILL_PAYMENTS_API_BASE_URL,
    path: eServicePaths.billers.POST_FETCH_QR_DATA,
    requestType: 'POST',
    params: {
      string_response: true,
      qr_data: code,
      biller_id: billerID,
      account_id: keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID),
    },
  });
  return answered(data);
};
