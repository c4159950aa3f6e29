import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { parseJSONObjectString, toJSONStringify } from '@/core/values/json';
import { deviceIntelligence } from '@/platform/deviceIntelligence';

const pause = 250;
const patience = 5000;

const becomesReady = async () => {
  for (let waited = 0; waited < patience; waited += pause) {
    if (await deviceIntelligence().isReady()) return true;
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
  return false;
};

/**
 * Stores what the device-intelligence service says of this device now; security requests carry it. When the service
 * doesn't start in time, what it said last stays.
 */
export const refreshDeviceIntelligence = async () => {
  if (!(await becomesReady())) return;
  const sessionId = await deviceIntelligence().getSessionId();
  const latest = parseJSONObjectString(await deviceIntelligence().getLatestDeviceResult());
  const record = { ...parseJSONObjectString(latest.device_intelligence), sessionId };
  keyValueStore.set(storageKeys.DEVICE_INTELLIGENCE, toJSONStringify(record));
};

export const storedDeviceIntelligence = () => keyValueStore.getJSONObject(storageKeys.DEVICE_INTELLIGENCE);
