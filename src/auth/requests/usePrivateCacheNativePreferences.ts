import { getWallets } from '@/account/requests/userData';
import { getProfile } from '@/account/rules/profile';
import { storageKeys } from '@/contract/storageKeys';
import { updateAppConfig } from '@/core/appConfigContext';
import { keyValueStore } from '@/core/keyValueStore';
import { nativeBridge } from '@/core/nativeBridge';
import { sessionOperations } from '@/core/session';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { useGetLumoAuthMe } from './useGetLumoAuthMe';

/** Applies the stored profile of a signed-in owner. One that lacks a part it needs ends the session. */
export const usePrivateCacheNativePreferences = (restoresSession: boolean) => {
  const { handleGetLumoAuthMe } = useGetLumoAuthMe();

  const handlePrivateCachingNativePreferences = () => {
    if (restoresSession) sessionOperations.bootAppCheckToken();
    const { fmcg_profile, fmcg_account_id, fmcg_store_id, referral_code, referral_msg } = getProfile();
    if ([fmcg_profile, fmcg_account_id, fmcg_store_id, referral_code, referral_msg].some(isEmpty)) {
      sessionOperations.signOut();
      return;
    }
    const { account, config } = fmcg_profile;
    keyValueStore.set(storageKeys.INBOX_LIMIT, toNumber(config?.store_app_inbox_limit));
    nativeBridge.nativeSavePreferences({
      UserId: fmcg_account_id,
      store_id: fmcg_store_id,
      name: account?.store?.name ?? '',
    });
    updateAppConfig({ isNativePreferencesApplied: true });
    handleGetLumoAuthMe();
    getWallets();
  };

  return { handlePrivateCachingNativePreferences };
};
