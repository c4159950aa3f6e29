import { getWallets } from '@/account/requests/userData';
import { applyProfile } from '@/auth/signIn/state/applyProfile';
import { sessionOperations } from '@/core/session';
import { useGetLumoAuthMe } from './useGetLumoAuthMe';

/** Applies the stored profile of a signed-in owner. One that lacks a part it needs ends the session. */
export const usePrivateCacheNativePreferences = (restoresSession: boolean) => {
  const { handleGetLumoAuthMe } = useGetLumoAuthMe();

  const handlePrivateCachingNativePreferences = () => {
    if (restoresSession) sessionOperations.bootAppCheckToken();
    if (!applyProfile()) return sessionOperations.signOut();
    handleGetLumoAuthMe();
    getWallets();
  };

  return { handlePrivateCachingNativePreferences };
};
