import { RESET_MPIN, SET_MPIN } from '@/auth/requests/authGraphqlDocuments';
import { numberToProve, numberUnknown } from '@/auth/requests/storeNumber';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { useZTMutation } from '@/services/requests/useZTMutation';

interface Callbacks {
  onCompleted?: () => void;
  onFailed?: (failure: RequestFailure) => void;
}

interface NewMpin {
  mpin?: string;
  mobileNumber?: string;
}

const useSaving = (query: string, location: string, { onCompleted, onFailed }: Callbacks) => {
  const { queryData, loading } = useZTMutation({
    query,
    location,
    isProof: true,
    onCompleted: () => onCompleted?.(),
    onError: onFailed,
  });
  const save = async ({ mpin, mobileNumber }: NewMpin) => {
    const number = await numberToProve(mobileNumber ?? '');
    if (number === undefined) return onFailed?.(numberUnknown);
    return queryData({
      variables: {
        mpin: mpin ?? null,
        mobile_number: number,
        deviceIntelligence: storedDeviceIntelligence(),
      },
    });
  };
  return { save, loading };
};

/** Sets the first MPIN of an account. */
export const useSetMPIN = (callbacks: Callbacks = {}) => {
  const { save: setMpin, loading } = useSaving(SET_MPIN, 'SET_MPIN', callbacks);
  return { setMpin, loading };
};

/** Replaces the MPIN of an account, for an owner who wants a new MPIN or has forgotten the old one. */
export const useReSetMPIN = (callbacks: Callbacks = {}) => {
  const { save: resetMpin, loading } = useSaving(RESET_MPIN, 'RESET_MPIN', callbacks);
  return { resetMpin, loading };
};
