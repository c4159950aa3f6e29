import { useEffect } from 'react';
import { useCacheBigProfile } from '@/auth/requests/useCacheBigProfile';
import { sessionOperations } from '@/core/session';

/** Draws nothing: it fetches the profile anew. Whoever gives up on it signs in again. */
export const ProfileRefresh = () => {
  const { runGetBigProfile } = useCacheBigProfile(() => sessionOperations.setTokenExpired(true));
  useEffect(() => {
    runGetBigProfile();
  }, []);
  return null;
};
