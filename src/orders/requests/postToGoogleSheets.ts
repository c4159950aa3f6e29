import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/store';
import { parseJSONIfString } from '@/core/values/json';
import type { ReturnEntry } from '@/orders/routes';
import { keepPendingReturn } from '@/orders/rules/returns';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { failureOf, sendHttp } from '@/services/requests/sendHttp';

interface ReturnRequest {
  listOfProducts: readonly ReturnEntry[];
  /** The parcel's number. */
  reference_id: string;
}

/** Asks for a return. It throws unless the request was received for certain. */
export const postToGoogleSheets = async ({ listOfProducts, reference_id }: ReturnRequest) => {
  const products = listOfProducts.map(({ productInfo: { id, display_name }, quantity }) => ({
    id,
    name: display_name,
    qty: String(quantity),
  }));
  const accountId = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
  const answer = await sendHttp({
    url: envConfig.RETURNS_GOOGLE_SHEET_LINK + envConfig.RETURNS_LINK,
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ orderId: reference_id, accountId, products }),
    timeout: 30_000,
  });
  const isReceived = answer.status >= 200 && answer.status < 300 && parseJSONIfString(answer.text) !== undefined;
  if (!isReceived) throw failureOf(answer);
  keepPendingReturn(reference_id);
  dispatch(setReloadActivities());
};
