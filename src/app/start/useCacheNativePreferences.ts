import { useEffect } from 'react';
import { useCacheBigProfile } from '@/auth/requests/useCacheBigProfile';
import { applyProfile } from '@/auth/signIn/state/applyProfile';
import { storageKeys } from '@/contract/storageKeys';
import { AppConfigContext } from '@/core/appConfigContext';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';

/** Takes up the session that an earlier run has left, and what is known of its store. */
export const useRestoredSession = () =>
  useEffect(() => {
    if (AppConfigContext.get().isNativePreferencesApplied) return;
    sessionOperations.bootAppCheckToken();
    applyProfile();
  }, []);

/** A signed-in store whose profile isn't whole is signed out, unless the profile is to be fetched anew. */
export const useCacheNativePreferences = () => {
  const { runGetBigProfile } = useCacheBigProfile(sessionOperations.signOut);
  useEffect(() => {
    if (keyValueStore.get(storageKeys.OTP_REFRESHED) === 'TRUE') runGetBigProfile();
    else if (!AppConfigContext.get().isNativePreferencesApplied && !applyProfile()) sessionOperations.signOut();
  }, []);
};
