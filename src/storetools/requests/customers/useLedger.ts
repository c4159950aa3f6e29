import { useMemo } from 'react';
import { useOwnerReturn } from '@/core/screenFocus';
import { useLoad } from '@/services/requests/useLoad';
import { countSavedEntries } from './sukiCreditLedger';

/**
 * Loads data from the ledger when a screen opens, and again when the owner comes back. `isOutdated` is true if an entry
 * was saved after the data had loaded. `handed` is data that another screen has already loaded.
 */
export const useLedger = <Data>(read: () => Promise<Data>, key?: string | false, handed?: object) => {
  const { data: known, ...loaded } = useLoad(async () => {
    const writes = countSavedEntries();
    return { writes, data: await read() };
  }, key);
  const writesHanded = useMemo(countSavedEntries, [handed]);
  // Load again when the owner comes back, because another phone may have changed the ledger.
  useOwnerReturn(loaded.reload);
  const isOutdated = known !== undefined && Math.max(known.writes, writesHanded) < countSavedEntries();
  if (!isOutdated) return { ...loaded, data: known?.data, isOutdated };
  return { ...loaded, status: loaded.isReloading ? 'loading' : 'failed', data: undefined, isOutdated } as const;
};
