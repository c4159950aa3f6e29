import { useEffect } from 'react';
import { useCacheBigProfile } from '@/auth/requests/useCacheBigProfile';
import { sessionOperations } from '@/core/session';

/** Draws nothing: it fetches the profile anew, and signs the store out that gives up on it. */
export const ProfileRefresh = () => {
  const { runGetBigProfile } = useCacheBigProfile(sessionOperations.signOut);
  useEffect(() => {
    runGetBigProfile();
  }, []);
  return null;
};
