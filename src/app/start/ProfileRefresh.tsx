import { useEffect } from 'react';
import { useCacheBigProfile } from '@/auth/requests/useCacheBigProfile';
import { sessionOperations } from '@/core/session';

/** Draws nothing. It loads the profile again. If this fails and the owner gives up, the owner has to sign in again. */
export const ProfileRefresh = () => {
  const { runGetBigProfile } = useCacheBigProfile(() => sessionOperations.setTokenExpired(true));
  useEffect(() => {
    runGetBigProfile();
  }, []);
  return null;
};
