import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { getInstallReferrer } from '@/platform/host/installReferrer';
import { saveReferrerCode } from './saveReferrerCode';

const mark = storageKeys.IS_INSTALL_REFERRER_READ;

/**
 * Stores the code of the person who has invited the owner. The app asks the app store for this code only once, because
 * the code must not come back after the sign-up has deleted it.
 */
export const readInstallReferrer = async () => {
  if (keyValueStore.get(mark)) return;
  const referrer = await getInstallReferrer();
  if (referrer === undefined) return;
  keyValueStore.set(mark, 'true');
  // If nobody has invited the owner, the app store reports a campaign instead: "utm_source=…".
  if (referrer.includes('=')) return;
  saveReferrerCode({}, `${envConfig.PLAY_STORE_ZT_URL}&referrer=${encodeURIComponent(referrer)}`);
};
