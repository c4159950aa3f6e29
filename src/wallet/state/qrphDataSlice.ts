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
  storeDisplayName: undefined,
};

export const qrphDataSlice = stateSlice('qrphDataReducer', initialState, (merge) => ({
  updateQrPhData: merge,
  /** Forgets the pictures, not how far the application has come. */
  resetQrPhData: ({ qrStatus }) => ({ ...initialState, qrStatus }),
}));

export const { updateQrPhData, resetQrPhData } = qrphDataSlice.actions;
