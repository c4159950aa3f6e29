import { useLayoutEffect } from 'react';
import { applyProfile } from '@/auth/signIn/state/applyProfile';
import { storageKeys } from '@/contract/names/storageKeys';
import { AppConfigContext } from '@/core/appConfigContext';
import { useStoredValue } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';

/** Takes up the session that an earlier run has left, and what is known of its store. */
export const useRestoredSession = () =>
  useLayoutEffect(() => {
    if (AppConfigContext.get().isNativePreferencesApplied) return;
    sessionOperations.bootAppCheckToken();
    applyProfile();
  }, []);

/**
 * A signed-in store whose profile isn't whole is signed out, unless the profile is to be fetched anew. Tells whether it
 * is.
 */
export const useCacheNativePreferences = () => {
  const isProfileDue = useStoredValue(storageKeys.OTP_REFRESHED) === 'TRUE';
  useLayoutEffect(() => {
    if (isProfileDue) return;
    if (!AppConfigContext.get().isNativePreferencesApplied && !applyProfile()) sessionOperations.signOut();
  }, [isProfileDue]);
  return { isProfileDue };
};
