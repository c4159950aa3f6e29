import { restPaths } from '@/contract/paths/restPaths';
import { QRApplicationMessages, type QRApplicationState, QRApplicationStates } from '@/contract/qrPh';
import type { DigitalQr } from '@/contract/records/topUp';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch, read } from '@/core/state/store';
import { RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { hasCode } from '@/wallet/rules/qrPhStatus';
import { qrphDataSlice, resetQrPhData, updateQrPhData } from '@/wallet/state/qrphDataSlice';

// If a request in this file fails, it throws. The stored status stays as it was.

const { GET_STATUS, GET_FREE_QR_CODE, GET_DIGITAL_QR_URLS, UPDATE_STATUS } = restPaths.QRPH;
const baseURL = envConfig.WALLETS_TOPUP_API_BASE_URL;

type State = QRApplicationState | '';

/** Sends a request and returns the status from the answer. It is empty if the answer has none. */
const ask = async (path: string, body?: object): Promise<State> => {
  const { data, message } = await sendSignedIn<{ application_status?: QRApplicationState } | null>(
    body ? { requestType: 'POST', baseURL, path, params: body } : { baseURL, path },
  );
  const isInProgress = message === QRApplicationMessages.IN_PROGRESS;
  return data?.application_status ?? (isInProgress ? QRApplicationStates.PENDING : '');
};
const keep = (qrStatus: State) => {
  dispatch(updateQrPhData({ qrStatus, hasStatusFailed: false }));
  return qrStatus;
};

/** Loads the status of the store's application for its own QR code. It is empty if the store hasn't applied. */
export const getQrStatus = async () => {
  try {
    return keep(await ask(GET_STATUS));
  } catch (error) {
    // The service may also refuse the request because the store hasn't applied.
    if (refusalOf(error) !== undefined && !read(qrphDataSlice.selectors.qrStatus)) return keep('');
    dispatch(updateQrPhData({ hasStatusFailed: true }));
    throw error;
  }
};
const keepIfTold = (qrStatus: State, failure: string) => {
  if (!qrStatus) throw new RequestFailure({ networkError: { message: failure, headers: {} } });
  return keep(qrStatus);
};
export const requestFreeQr = async () =>
  keepIfTold((await ask(GET_FREE_QR_CODE, {})) || (await getQrStatus()), texts.STATUS_NOT_LOADED);
/** Tells the service that the owner has accepted the printed QR code, or that the name on it is wrong. */
export const sendQrStatus = async (application_status: QRApplicationState) =>
  keepIfTold(await ask(UPDATE_STATUS, { application_status }), texts.NOT_UPDATED);

/** Loads the URLs of the pictures of the store's QR code. Returns `false` if there is no QR code. */
export const getQrImages = async () => {
  const answer = await sendSignedIn<DigitalQr | null>({ baseURL, path: GET_DIGITAL_QR_URLS }).catch(async (failure) => {
    // A refusal means that there is no QR code, unless the status says otherwise.
    if (refusalOf(failure) === undefined || hasCode(await getQrStatus())) throw failure;
  });
  // Only now, so that customers can still scan the QR code on screen if the request fails.
  dispatch(resetQrPhData());
  const { qr_id, url, standee_url, store_name } = answer?.data ?? {};
  if (!qr_id) return false;
  dispatch(
    updateQrPhData({
      qrId: qr_id,
      qrCodeLink: url,
      qrStandeeLink: standee_url,
      storeDisplayName: store_name,
      downloadTimestamp: Date.now(),
    }),
  );
  return true;
};
