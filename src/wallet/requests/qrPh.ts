import { restPaths } from '@/contract/paths/restPaths';
import { QRApplicationMessages, type QRApplicationState, QRApplicationStates } from '@/contract/qrPh';
import type { DigitalQr } from '@/contract/records/topUp';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { RequestFailure } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { resetQrPhData, updateQrPhData } from '@/wallet/state/qrphDataSlice';

// If a request in this file fails, it throws. The stored status stays as it was.

const { GET_STATUS, GET_FREE_QR_CODE, GET_DIGITAL_QR_URLS, UPDATE_STATUS } = restPaths.QRPH;
const { INVALID_APPLICATION, IN_PROGRESS, FAILED_TO_UPDATE } = QRApplicationMessages;
const baseURL = envConfig.WALLETS_TOPUP_API_BASE_URL;

type State = QRApplicationState | '';

/** Sends a request and returns the status from the answer. Some answers have a message in place of the status. */
const ask = async (path: string, body?: object): Promise<State> => {
  const { data, message } = await sendSignedIn<{ application_status?: QRApplicationState } | null>(
    body ? { requestType: 'POST', baseURL, path, params: body } : { baseURL, path },
  );
  const told = { [INVALID_APPLICATION]: '', [IN_PROGRESS]: QRApplicationStates.PENDING } as const;
  const qrStatus = data?.application_status ?? told[message as keyof typeof told];
  if (qrStatus === undefined) {
    const isRefused = message === FAILED_TO_UPDATE;
    throw new RequestFailure({
      networkError: { message: isRefused ? texts.NOT_UPDATED : texts.STATUS_NOT_LOADED, headers: {} },
    });
  }
  dispatch(updateQrPhData({ qrStatus, hasStatusFailed: false }));
  return qrStatus;
};

/** Loads the status of the store's application for its own QR code. It is empty if the store hasn't applied. */
export const getQrStatus = () =>
  ask(GET_STATUS).catch((error) => {
    dispatch(updateQrPhData({ hasStatusFailed: true }));
    throw error;
  });
export const requestFreeQr = () => ask(GET_FREE_QR_CODE, {});
/** Tells the service that the owner has accepted the printed QR code, or that the name on it is wrong. */
export const sendQrStatus = (application_status: QRApplicationState) => ask(UPDATE_STATUS, { application_status });

/** Loads the URLs of the pictures of the store's QR code. Returns `false` if there is no QR code. */
export const getQrImages = async () => {
  dispatch(resetQrPhData());
  const { data } = await sendSignedIn<DigitalQr | null>({ baseURL, path: GET_DIGITAL_QR_URLS });
  const { qr_id, url, standee_url, store_name } = data ?? {};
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
