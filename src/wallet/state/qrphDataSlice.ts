import { stateSlice } from '@/core/state/stateSlice';

/** The store's own QR code, by which customers pay, and its pictures. */
interface QrphDataState {
  qrId: string | null;
  qrCodeBase64: string | null;
  qrStandeeBase64: string | null;
  qrCodeLink: string | null;
  qrStandeeLink: string | null;
  downloadTimestamp: Date | number;
  qrStatus: string;
  /** True if the last check of the status has failed. `qrStatus` may then be old or missing. */
  hasStatusFailed: boolean;
  storeDisplayName: string | undefined;
}

const initialState: QrphDataState = {
  qrId: null,
  qrCodeBase64: null,
  qrStandeeBase64: null,
  qrCodeLink: null,
  qrStandeeLink: null,
  downloadTimestamp: 0,
  qrStatus: '',
  hasStatusFailed: false,
  storeDisplayName: undefined,
};

export const qrphDataSlice = stateSlice('qrphDataReducer', initialState, (merge) => ({
  updateQrPhData: merge,
  /** Removes the pictures, but keeps the status of the application. */
  resetQrPhData: ({ qrStatus, hasStatusFailed }) => ({ ...initialState, qrStatus, hasStatusFailed }),
}));

export const { updateQrPhData, resetQrPhData } = qrphDataSlice.actions;
