import type { RequestFailure } from '@/services/requests/requestFailure';
import { type MPINResetAnswer, useResetMPINViaAccountId, useResetMPINViaMobileNumber } from './mpinResets';

interface Callbacks {
  onCompleted: (answer: MPINResetAnswer) => void;
  onFailed: (error: RequestFailure) => void;
}

/**
 * Asks the call centre to reset a forgotten MPIN. A signed-out owner is found by number, a signed-in one by account.
 */
export const useCallBackRequest = (callbacks: Callbacks) => {
  const { resetMPINViaMobileNumber } = useResetMPINViaMobileNumber(callbacks);
  const { resetMPINViaAccountId } = useResetMPINViaAccountId(callbacks);
  return (isSignedOut: boolean, mobile?: string) =>
    isSignedOut ? resetMPINViaMobileNumber(mobile) : resetMPINViaAccountId();
};
