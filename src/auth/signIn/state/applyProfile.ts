import { storageKeys } from '@/contract/names/storageKeys';
import { updateAppConfig } from '@/core/appConfigContext';
import { keyValueStore } from '@/core/keyValueStore';
import { nativeBridge } from '@/core/nativeBridge';
import { toNumber } from '@/core/values/numbers';
import { getProfile } from '@/profile/rules/profile';

/**
 * Stores the settings for the inbox and the referrals, and gives the store's name and ids to the host app. Returns
 * false if the id of the account or store is missing.
 */
export const applyProfile = () => {
  const { fmcg_profile, fmcg_account_id, fmcg_store_id, referral_code, referral_msg } = getProfile();
  if (!fmcg_account_id || !fmcg_store_id) return false;
  const { account, config } = fmcg_profile;
  keyValueStore.multiSet([
    [storageKeys.INBOX_LIMIT, toNumber(config?.store_app_inbox_limit)],
    [storageKeys.REFERRAL_CODE, referral_code || undefined],
    [storageKeys.REFERRAL_MESSAGE, referral_msg || undefined],
  ]);
  nativeBridge.nativeSavePreferences({
    UserId: fmcg_account_id,
    store_id: fmcg_store_id,
    name: account?.store?.name ?? '',
  });
  updateAppConfig({ isNativePreferencesApplied: true });
  return true;
};
