import { useEffect } from 'react';
import { applyProfile } from '@/auth/state/applyProfile';
import { AppConfigContext } from '@/core/appConfigContext';
import { sessionOperations } from '@/core/session';

/** Applies the cached profile once in each session. At the start it also takes up the session that an earlier run left. */
export const useCacheNativePreferences = (isAtStart: boolean) =>
  useEffect(() => {
    if (AppConfigContext.get().isNativePreferencesApplied) return;
    if (isAtStart) sessionOperations.bootAppCheckToken();
    if (!applyProfile() && !isAtStart) sessionOperations.signOut();
  }, []);
