import { useRef, useState } from 'react';
import { type QRApplicationState, QRApplicationStates } from '@/contract/qrPh';
import type { Navigation } from '@/core/navigation';
import { recordFault } from '@/services/requests/requestFailure';
import { tellFailure } from '@/services/requests/tellFailure';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { getQrStatus, requestFreeQr, sendQrStatus } from './qrPh';

/**
 * Sends the new status. If the request fails, the service may still have saved this status. So this function then
 * loads the status and compares it.
 */
const sendOrCheckStatus = async (state: QRApplicationState) => {
  try {
    return await sendQrStatus(state);
  } catch (error) {
    if ((await getQrStatus().catch(() => '')) === state) return state;
    throw error;
  }
};

interface Options {
  /** When the status has loaded, replaces this screen with the screen for that status. */
  shouldNavigate?: boolean;
  loadingDefaultValue?: boolean;
  navigation?: Pick<Navigation, 'replace' | 'isFocused'>;
}

/** Loads and changes the status of the store's own QR code. The status is stored in `qrphDataSlice`. */
export const useQrPhStatus = ({ shouldNavigate = false, loadingDefaultValue = false, navigation }: Options = {}) => {
  const [loading, setLoading] = useState({ status: loadingDefaultValue, message: texts.GETTING_STATUS });
  const isOut = useRef(false);

  /** Sends a request, unless another one is still running. */
  const run = async (
    message: string,
    request: () => Promise<string>,
    onFailure: (error: unknown) => void = tellFailure,
  ) => {
    if (isOut.current) return undefined;
    isOut.current = true;
    setLoading({ status: true, message });
    try {
      return await request();
    } catch (error) {
      onFailure(error);
      return undefined;
    } finally {
      isOut.current = false;
      setLoading({ status: false, message: '' });
    }
  };

  const open = (state?: string) => {
    if (!shouldNavigate || !state || !navigation?.isFocused()) return;
    if (state === QRApplicationStates.PENDING) navigation.replace('QRPHPendingQr');
    else navigation.replace('QRPHCodeActivity', { refNo: '', status: state });
  };
  return {
    loading,
    setLoading,
    /** Asks for the status. If the request fails, `hasStatusFailed` in `qrphDataSlice` becomes true. */
    getQRStatus: async () => open(await run(texts.GETTING_STATUS, getQrStatus, recordFault)),
    requestQrPhCode: async () => open(await run(texts.ASKING_FOR_CODE, requestFreeQr)),
    /** Sends the owner's answer about the printed QR code. Returns `true` if the service has accepted the answer. */
    updateQRPhStatus: async (state: QRApplicationState) =>
      (await run(texts.SENDING_ANSWER, () => sendOrCheckStatus(state))) === state,
  };
};
