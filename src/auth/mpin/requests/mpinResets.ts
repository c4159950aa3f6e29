import { RESET_MPIN_VIA_ACCOUNT_ID, RESET_MPIN_VIA_MOBILE_NUMBER } from '@/auth/requests/authGraphqlDocuments';
import { numberToProve, numberUnknown } from '@/auth/requests/storeNumber';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';

/** The service's answer to a request for a new MPIN. The call centre then calls the owner to set the new MPIN. */
export interface MPINResetAnswer {
  data?: { message?: string; lastReset?: string } | null;
}

interface Callbacks {
  onCompleted?: (answer: MPINResetAnswer) => void;
  onFailed?: (error: RequestFailure) => void;
}

/**
 * Asks the call centre for a new MPIN for an owner who isn't signed in. Without a number, it uses the number of the
 * last sign-in.
 */
export const useResetMPINViaMobileNumber = ({ onCompleted, onFailed }: Callbacks = {}) => {
  const { queryData, loading } = useZTMutation<MPINResetAnswer>({
    query: RESET_MPIN_VIA_MOBILE_NUMBER,
    location: 'RESET_MPIN_VIA_MOBILE_NUMBER',
    onCompleted,
    onError: onFailed,
  });
  const resetMPINViaMobileNumber = async (mobileNumber = '') => {
    const number = await numberToProve(mobileNumber || String(keyValueStore.get(storageKeys.CONTACT_NO)));
    if (number === undefined) return onFailed?.(numberUnknown);
    return queryData({ variables: { mobileNumber: number } });
  };
  return { resetMPINViaMobileNumber, loading };
};

/** Asks the call centre for a new MPIN for the signed-in account. */
export const useResetMPINViaAccountId = ({ onCompleted, onFailed }: Callbacks = {}) => {
  const { queryData, loading } = useZTMutation<MPINResetAnswer>({
    query: RESET_MPIN_VIA_ACCOUNT_ID,
    location: 'RESET_MPIN_VIA_ACCOUNT_ID',
    onCompleted,
    onError: onFailed,
  });
  return { resetMPINViaAccountId: () => queryData(), loading };
};
