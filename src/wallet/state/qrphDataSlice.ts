import { stateSlice } from '@/core/state/stateSlice';

/** The store's own code for receiving payments, with its pictures. */
interface QrphDataState {
  qrId: string | null;
  qrCodeBase64: string | null;
  qrStandeeBase64: string | null;
  qrCodeLink: string | null;
  qrStandeeLink: string | null;
  downloadTimestamp: Date | number;
  qrStatus: string;
  /** The last look at how the application stands has failed: `qrStatus` may be old, or not known at all. */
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
  /** Forgets the pictures, not how far the application has come. */
  resetQrPhData: ({ qrStatus, hasStatusFailed }) => ({ ...initialState, qrStatus, hasStatusFailed }),
}));

export const { updateQrPhData, resetQrPhData } = qrphDataSlice.actions;
