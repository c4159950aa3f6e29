import { useLayoutEffect } from 'react';
import { applyProfile } from '@/auth/signIn/state/applyProfile';
import { storageKeys } from '@/contract/names/storageKeys';
import { AppConfigContext } from '@/core/appConfigContext';
import { useStoredValue } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';

/** Continues the session of the last run, and restores the data of its store. */
export const useRestoredSession = () =>
  useLayoutEffect(() => {
    if (AppConfigContext.get().isNativePreferencesApplied) return;
    sessionOperations.bootAppCheckToken();
    applyProfile();
  }, []);

/**
 * Signs out a store whose profile isn't complete. If `isProfileDue` is true, the app is about to load the profile
 * again, so the store stays signed in.
 */
export const useCacheNativePreferences = () => {
  const isProfileDue = useStoredValue(storageKeys.OTP_REFRESHED) === 'TRUE';
  useLayoutEffect(() => {
    if (isProfileDue) return;
    if (!AppConfigContext.get().isNativePreferencesApplied && !applyProfile()) sessionOperations.signOut();
  }, [isProfileDue]);
  return { isProfileDue };
};
