import { restPaths } from '@/contract/paths/restPaths';
import type {
  CollectionDates,
  CollectionTerms,
  PendingTopUp,
  PendingTopUpDetails,
  RiderTopUp,
} from '@/contract/records/topUp';
import type { Numeric } from '@/contract/records/values';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { envConfig } from '@/core/settings/envConfig';
import { getProfile } from '@/profile/rules/profile';
import { answered, RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { isTopUpOver } from '@/wallet/requests/settleTopUp';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

// If a request in this file fails, it throws.

const paths = restPaths.TOKARA_WALLET;
const send = <Data>(request: Omit<APIRequest, 'baseURL'>) =>
  sendSignedIn<Data | null>({ baseURL: envConfig.WALLETS_API_BASE_URL, ...request });

const store = () => ({ store_username: getProfile().fmcg_profile?.account?.username });

/** The days when a rider can collect cash. */
export const getScheduledCollectionDates = async () =>
  (await send<CollectionDates>({ path: paths.GET_COLLECTION_DATES2, params: store() })).data ?? {};

/** Special terms for a store that has waited for a rider who didn't come. Most stores have none. */
export const getTermsAfterMissedRider = async () =>
  (await send<CollectionTerms>({ path: paths.CHECK_CANCELLED_SHIPPER_TOPUP, params: store() })).data ?? {};

/**
 * Loads the details of a request for a rider. If the service has none, this returns `known`. If the request is over, this
 * throws, because it can't be changed or cancelled any more.
 */
export const getRiderTopUp = async (pimora_request_id: Numeric, known?: PendingTopUpDetails) => {
  const { data } = await send<PendingTopUpDetails>({
    requestType: 'POST',
    path: paths.GET_SHIPPER_TOPUP_DETAILS,
    params: { pimora_request_id },
  });
  const details = answered(data ?? known);
  if (!isTopUpOver(details.status)) return details;
  throw new RequestFailure({ networkError: { message: texts.REQUEST_IS_OVER, headers: {} } });
};

/**
 * Changes the amount of a request for a rider. The same change can be sent twice without harm. The service also gets
 * the fee that the owner saw, so that it can refuse an old fee.
 */
export const changeRiderTopUp = async (
  { id, requested_delivery_date }: PendingTopUp,
  amount: number,
  processing_fee: number,
) =>
  (
    await send<Partial<RiderTopUp>>({
      requestType: 'POST',
      path: paths.UPDATE_TOPUP,
      params: { pimora_request_id: id, amount, processing_fee, requested_delivery_date },
    })
  ).data ?? {};

const { UNPLANNED_TOPUP_STATUS, CANCEL_TOPUP_REQUEST } = UNPLANNED_TOPUP;
const { CANCEL_SUCCESS, CANCEL_ERROR } = UNPLANNED_TOPUP_STATUS;
const cancelled: readonly (string | undefined)[] = CANCEL_TOPUP_REQUEST.success_messages;

/**
 * Cancels a request for a rider, and returns the result. A rider who is already on the way can't be cancelled. If it
 * isn't known whether the request was cancelled, this throws, so that the owner can try again.
 */
export const cancelRiderTopUp = async ({ id, has_assigned_shipper }: PendingTopUp) => {
  if (has_assigned_shipper) return CANCEL_ERROR;
  try {
    const { success, message } = await send({
      requestType: 'POST',
      path: paths.CANCEL_TOPUP,
      params: { pimora_request_id: id, reason: CANCEL_TOPUP_REQUEST.reason },
    });
    return success || !message || cancelled.includes(message) ? CANCEL_SUCCESS : CANCEL_ERROR;
  } catch (failure) {
    const refusal = refusalOf(failure);
    if (refusal === undefined) throw failure;
    // The service refuses to cancel a request twice.
    return cancelled.includes(refusal) ? CANCEL_SUCCESS : CANCEL_ERROR;
  }
};
