import type { RequestFailure } from '@/services/requests/requestFailure';
import { type MPINResetAnswer, useResetMPINViaAccountId, useResetMPINViaMobileNumber } from './mpinResets';

interface Callbacks {
  onCompleted: (answer: MPINResetAnswer) => void;
  onFailed: (error: RequestFailure) => void;
}

/**
 * Asks the call centre to reset a forgotten MPIN. The service finds a signed-out owner by the mobile number, and a
 * signed-in owner by the account.
 */
export const useCallBackRequest = (callbacks: Callbacks) => {
  const { resetMPINViaMobileNumber } = useResetMPINViaMobileNumber(callbacks);
  const { resetMPINViaAccountId } = useResetMPINViaAccountId(callbacks);
  return (isSignedOut: boolean, mobile?: string) =>
    isSignedOut ? resetMPINViaMobileNumber(mobile) : resetMPINViaAccountId();
};
