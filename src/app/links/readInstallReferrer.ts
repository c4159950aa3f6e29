import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { getInstallReferrer } from '@/platform/host/installReferrer';
import { saveReferrerCode } from './saveReferrerCode';

const mark = storageKeys.IS_INSTALL_REFERRER_READ;

/** The store's page hands on who has invited the owner. Taken up once, or the code would outlive its sign-up. */
export const readInstallReferrer = async () => {
  if (keyValueStore.get(mark)) return;
  const referrer = await getInstallReferrer();
  if (referrer === undefined) return;
  keyValueStore.set(mark, 'true');
  // Without an invitation the store names its own campaign: "utm_source=…".
  if (referrer.includes('=')) return;
  saveReferrerCode({}, `${envConfig.PLAY_STORE_ZT_URL}&referrer=${encodeURIComponent(referrer)}`);
};
