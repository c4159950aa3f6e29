import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { getInstallReferrer } from '@/platform/host/installReferrer';
import { saveReferrerCode } from './saveReferrerCode';

const mark = storageKeys.IS_INSTALL_REFERRER_READ;

/**
 * The app store tells who has invited the owner. Read this only once, so that the code doesn't come back after the
 * sign-up.
 */
export const readInstallReferrer = async () => {
  if (keyValueStore.get(mark)) return;
  const referrer = await getInstallReferrer();
  if (referrer === undefined) return;
  keyValueStore.set(mark, 'true');
  // Without an invitation, the store names its own campaign: "utm_source=…".
  if (referrer.includes('=')) return;
  saveReferrerCode({}, `${envConfig.PLAY_STORE_ZT_URL}&referrer=${encodeURIComponent(referrer)}`);
};
