import { storageKeys } from '@/contract/names/storageKeys';
import type { Numeric } from '@/contract/records/values';
import { keyValueStore } from '@/core/keyValueStore';
import { parseJSONArrayString } from '@/core/values/json';

const most = 4;

/** Despite its name, returns the ids of the last four billers that the store has paid, the latest first. */
export const getFrequentlyUsedBillers = () =>
  parseJSONArrayString<Numeric>(keyValueStore.get(storageKeys.FREQUENTLY_USED_BILLERS));

export const setFrequentlyUsedBillers = (id: Numeric) => {
  const others = getFrequentlyUsedBillers().filter((one) => String(one) !== String(id));
  keyValueStore.set(storageKeys.FREQUENTLY_USED_BILLERS, JSON.stringify([id, ...others].slice(0, most)));
};
