import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { parseJSONIfString, parseJSONObjectString } from '@/core/values/json';
import { isSuccess } from '@/core/values/statusTests';
import { unifyFormOrId } from '@/core/values/unifyForms';
import type { ReturnEntry } from '@/orders/routes';
import { keepPendingReturn } from '@/orders/rules/returns';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { failureOf, sendHttp } from '@/services/requests/sending/sendHttp';
import { oncePerParcel } from './oncePerParcel';

/**
 * Despite its name, this sends the request for a parcel's return to the returns service. It gives the products that the
 * service has saved, which may be from an earlier request for the same parcel. It throws if the service hasn't
 * confirmed the request.
 */
export const postToGoogleSheets = oncePerParcel(async (orderId, entries: readonly ReturnEntry[]) => {
  const products = entries.map(({ productInfo: { id, display_name }, quantity }) => ({
    id,
    name: display_name,
    qty: String(quantity),
  }));
  const accountId = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
  const answer = await sendHttp({
    url: envConfig.RETURNS_GOOGLE_SHEET_LINK + envConfig.RETURNS_LINK,
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ orderId, accountId, products }),
    timeout: 30_000,
  });
  const said = parseJSONIfString(answer.text, unifyFormOrId);
  if (!isSuccess(answer.status) || said === undefined || Object(said).success === false) throw failureOf(answer);
  keepPendingReturn(orderId);
  dispatch(setReloadActivities());
  const { data } = parseJSONObjectString<{ data?: { products?: typeof products } | null }>(said);
  return data?.products ?? products;
});
