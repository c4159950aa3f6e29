import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { parseJSONObjectString, toJSONStringify } from '@/core/values/json';
import { deviceIntelligence } from '@/platform/vendors/deviceIntelligence';

const pause = 250;
const patience = 5000;

const readDevice = async (isLate: () => boolean) => {
  while (!(await deviceIntelligence().isReady())) {
    if (isLate()) return;
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
  const sessionId = await deviceIntelligence().getSessionId();
  const latest = parseJSONObjectString(await deviceIntelligence().getLatestDeviceResult());
  const record = { ...parseJSONObjectString(latest.device_intelligence), sessionId };
  keyValueStore.set(storageKeys.DEVICE_INTELLIGENCE, toJSONStringify(record));
};

/**
 * Stores the newest data from the device-intelligence service, for security requests. If this takes too long, the app
 * goes on with the stored data.
 */
export const refreshDeviceIntelligence = () =>
  new Promise<void>((resolve, reject) => {
    let isLate = false;
    const timer = setTimeout(() => {
      isLate = true;
      resolve();
    }, patience);
    readDevice(() => isLate)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });

export const storedDeviceIntelligence = () => keyValueStore.getJSONObject(storageKeys.DEVICE_INTELLIGENCE);
