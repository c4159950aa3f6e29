import { useState } from 'react';
import { getRefreshToken } from '@/core/session/tokens';
import { toFailure } from './requestFailure';
import { askToSignIn, isOutage, renewTokens } from './sending/signInRenewal';
import { useCaller } from './useCaller';

interface RenewalCallbacks {
  onCompleteRefreshToken?: (answer: unknown) => void;
  /** Runs if the renewal fails. Without this callback, the app may ask the owner to sign in again. */
  onErrorRefreshToken?: () => void;
}

/** Renews the sign-in on demand. Requests do this by themselves. */
export const useRefreshToken = (callbacks: RenewalCallbacks = {}) => {
  const [loading, setLoading] = useState(false);
  const caller = useCaller(callbacks);
  const [refreshToken] = useState(() => async () => {
    if (!getRefreshToken()) return askToSignIn();
    setLoading(true);
    try {
      const answer = await renewTokens();
      caller.callbacks.onCompleteRefreshToken?.(answer);
    } catch (error) {
      const { onErrorRefreshToken } = caller.callbacks;
      if (onErrorRefreshToken) onErrorRefreshToken();
      else if (!isOutage(toFailure(error))) askToSignIn();
    } finally {
      setLoading(false);
    }
  });
  return { refreshToken, loading };
};
