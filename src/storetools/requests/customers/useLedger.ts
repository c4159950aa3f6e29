import { useMemo } from 'react';
import { useOwnerReturn } from '@/core/screenFocus';
import { useLoad } from '@/services/requests/useLoad';
import { countWrites } from './sukiCreditLedger';

/**
 * What the ledger tells a screen: read when it opens, and each time its owner comes back. What was read before stays
 * meanwhile, and when that fails, unless an entry was written since. `handed` is what another screen has brought up to
 * date itself, and stands as it is until the ledger answers.
 */
export const useLedger = <Data>(read: () => Promise<Data>, key?: string | false, handed?: object) => {
  const { data: known, ...loaded } = useLoad(async () => {
    const writes = countWrites();
    return { writes, data: await read() };
  }, key);
  const writesHanded = useMemo(countWrites, [handed]);
  // The phone may have lain there for hours, while another one was written on.
  useOwnerReturn(loaded.reload);
  const isOutdated = known !== undefined && Math.max(known.writes, writesHanded) < countWrites();
  if (!isOutdated) return { ...loaded, data: known?.data, isOutdated };
  return { ...loaded, status: loaded.isReloading ? 'loading' : 'failed', data: undefined, isOutdated } as const;
};
