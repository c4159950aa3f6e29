import { restPaths } from '@/contract/paths/restPaths';
import { TOP_UP_REQUEST_STATUS } from '@/contract/topUps';
import { STATUS_TYPES } from '@/contract/transactions';
import { envConfig } from '@/core/settings/envConfig';
import { askUntilKnown } from '@/services/payments/askUntilKnown';
import type { RestBody } from '@/services/requests/sending/sendRest';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import { leadsTo } from '@/wallet/rules/pageStep';
import { getPathParamsFromStringURL } from '@/wallet/rules/redirectAddress';

export type TopUpEnd = 'success' | 'failure' | 'processing';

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
 * Reads the result of a top-up. The answer comes from the top-up's success URL or failure URL, and a success code means
 * that this was the right URL. So a success code from the failure URL means that the top-up has failed. Code 400 from
 * the success URL means that the top-up was confirmed earlier.
 */
const endOf = ({ success, data, code }: RestBody, isSuccessAddress: boolean): TopUpEnd | undefined => {
  const isConfirmed = isCode(data, envConfig.HTTP_STATUS_CODE_SUCCESS);
  if (success === false) return isSuccessAddress ? 'failure' : undefined;
  if (isSuccessAddress && isCode(code, envConfig.HTTP_STATUS_CODE_BAD_REQUEST)) return 'success';
  if (data === undefined || data === null) return undefined;
  return isConfirmed === isSuccessAddress ? 'success' : 'failure';
};

const endsByStatus: Readonly<Record<string, TopUpEnd>> = {
  [TOP_UP_REQUEST_STATUS.COMPLETED_SUCCESS]: 'success',
  [TOP_UP_REQUEST_STATUS.FAILED]: 'failure',
  [STATUS_TYPES.COMPLETED_ERROR]: 'failure',
  [TOP_UP_REQUEST_STATUS.CANCELLED]: 'failure',
};

/** Loads the status of a top-up from the service. The result is empty if the status can't be loaded. */
export const getRequestStatus = async (pm_req_id?: string | number) => {
  const answer = await sendWithRawAnswer<{ request_status?: string } | null>({
    baseURL,
    path: restPaths.TOKARA_WALLET.GET_PIMORA_REQUEST_STATUS,
    params: { pm_req_id },
  }).catch(() => undefined);
  return answer?.data.data?.request_status ?? '';
};

/** Asks the service how an online top-up has ended. If the service gives no result, this returns "processing". */
export const settleTopUp = async (topUp: OpenTopUp): Promise<TopUpEnd> => {
  const { requestUrl, successUrl = '', mobileNumber, referenceNumber } = topUp;
  const { path, requiredParams: params } = getPathParamsFromStringURL(requestUrl, mobileNumber, referenceNumber);
  const isSuccessAddress = leadsTo(requestUrl, successUrl);
  const answer = path ? await sendWithRawAnswer({ baseURL, path, params }).catch(() => undefined) : undefined;
  const end = answer && endOf(answer.data, isSuccessAddress);
  if (end || !params.pm_req_id) return end ?? 'processing';
  return endsByStatus[await getRequestStatus(params.pm_req_id)] ?? 'processing';
};

/**
 * Asks again and again whether a top-up was paid while its payment page is open, and then calls `onEnd`. `address` is one
 * of the top-up's redirect URLs. The returned function ends this earlier.
 */
export const followTopUp = (address: string, onEnd: (end: TopUpEnd) => void) => {
  const { pm_req_id } = getPathParamsFromStringURL(address).requiredParams;
  return pm_req_id ? askUntilKnown(async () => endsByStatus[await getRequestStatus(pm_req_id)], onEnd) : undefined;
};
