import { restPaths } from '@/contract/paths/restPaths';
import { failedTopUps, TOP_UP_REQUEST_STATUS } from '@/contract/topUps';
import { envConfig } from '@/core/settings/envConfig';
import { askUntilKnown } from '@/services/payments/askUntilKnown';
import type { RestBody } from '@/services/requests/sending/sendRest';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import { leadsTo } from '@/wallet/rules/pageStep';
import { getPathParamsFromStringURL } from '@/wallet/rules/redirectAddress';

/** `notKnown` means that the service hasn't answered. */
export type TopUpEnd = 'success' | 'failure' | 'processing' | 'notKnown';

interface OpenTopUp {
  /** The app asks for the result at this URL. It is `successUrl` or the failure URL, with more parameters. */
  requestUrl: string;
  successUrl?: string;
  mobileNumber?: string | number;
  referenceNumber?: string | number;
}

const baseURL = envConfig.WALLETS_TOPUP_API_BASE_URL;

const isCode = (value: unknown, code: number | string) => String(value) === String(code);

/**
 * Reads the answer of the top-up's success URL or failure URL. A success code means that this was the right URL. Code 400
 * from the success URL means that the top-up was confirmed earlier.
 */
const endOf = ({ success, data, code }: RestBody, isSuccessAddress: boolean): TopUpEnd | undefined => {
  if (success === false) return undefined;
  if (isCode(data, envConfig.HTTP_STATUS_CODE_SUCCESS)) return isSuccessAddress ? 'success' : 'failure';
  return isSuccessAddress && isCode(code, envConfig.HTTP_STATUS_CODE_BAD_REQUEST) ? 'success' : undefined;
};

const endOfStatus = (status: string): TopUpEnd | undefined => {
  if (failedTopUps.includes(status)) return 'failure';
  return status === TOP_UP_REQUEST_STATUS.COMPLETED_SUCCESS ? 'success' : undefined;
};

/** True if nothing can change this top-up any more. */
export const isTopUpOver = (status = '') => endOfStatus(status) !== undefined;

/** Loads the status of a top-up from the service. The result is empty if the status can't be loaded. */
export const getRequestStatus = async (pm_req_id?: string | number) => {
  const answer = await sendWithRawAnswer<{ request_status?: string } | null>({
    baseURL,
    path: restPaths.TOKARA_WALLET.GET_PIMORA_REQUEST_STATUS,
    params: { pm_req_id },
  }).catch(() => undefined);
  return answer?.data.data?.request_status ?? '';
};

/**
 * Tells the service that the owner has left the payment page, and asks how the top-up has ended. If its own status tells
 * the end, this counts.
 */
export const settleTopUp = async (topUp: OpenTopUp): Promise<TopUpEnd> => {
  const { requestUrl, successUrl = '', mobileNumber, referenceNumber } = topUp;
  const { path, requiredParams: params } = getPathParamsFromStringURL(requestUrl, mobileNumber, referenceNumber);
  const answer = path ? await sendWithRawAnswer({ baseURL, path, params }).catch(() => undefined) : undefined;
  const status = params.pm_req_id ? await getRequestStatus(params.pm_req_id) : '';
  const end = endOfStatus(status) ?? (answer && endOf(answer.data, leadsTo(requestUrl, successUrl)));
  return end ?? (answer || status ? 'processing' : 'notKnown');
};

/**
 * Asks for the end of a top-up after the last page of its bank. The end that the page `told` counts only if the service
 * doesn't know better. `address` is one of the top-up's redirect URLs.
 */
export const endAfterPage = async (address: string, told: TopUpEnd): Promise<TopUpEnd> => {
  const { pm_req_id } = getPathParamsFromStringURL(address).requiredParams;
  const status = pm_req_id ? await getRequestStatus(pm_req_id) : '';
  return endOfStatus(status) ?? (status && told === 'success' ? 'processing' : told);
};

/**
 * Asks again and again whether a top-up was paid while its payment page is open, and then calls `onEnd`. `address` is one
 * of the top-up's redirect URLs. The returned function ends this earlier.
 */
export const followTopUp = (address: string, onEnd: (end: TopUpEnd) => void) => {
  const { pm_req_id } = getPathParamsFromStringURL(address).requiredParams;
  return pm_req_id ? askUntilKnown(async () => endOfStatus(await getRequestStatus(pm_req_id)), onEnd) : undefined;
};
