import { useState } from 'react';
import type { QRApplicationState } from '@/contract/qrPh';

interface Options {
  /** A state that was found may open its screen. */
  shouldNavigate?: boolean;
  loadingDefaultValue?: boolean;
  showCashoutQRPhModal?: boolean;
}

/** The store's application for its own code. */
export const useQrPhStatus = ({ loadingDefaultValue = false }: Options = {}) => {
  const [loading, setLoading] = useState({ status: loadingDefaultValue, message: '' });
  return {
    loading,
    setLoading,
    /** Asks how it stands, for `qrphDataSlice`. */
    getQRStatus: async () => {},
    requestQrPhCode: async () => {},
    /** The store confirms the delivery, or reports a wrong name. */
    updateQRPhStatus: async (_state: QRApplicationState) => {},
  };
};
