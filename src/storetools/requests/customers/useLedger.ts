import { useRef, useState } from 'react';
import { useOwnerReturn } from '@/core/screenFocus';
import { useLoad } from '@/services/requests/useLoad';
import { countWrites } from './sukiCreditLedger';

/**
 * What the ledger tells a screen: read when it opens, and each time its owner comes back. When that fails, what was read
 * before stays, unless an entry was written since. `handed` is what another screen has brought up to date itself, and
 * stands as it is until the ledger answers.
 */
export const useLedger = <Data>(read: () => Promise<Data>, key?: string | false, handed?: object) => {
  const writesBefore = useRef(0);
  const loaded = useLoad(async () => {
    const writes = countWrites();
    const data = await read();
    writesBefore.current = writes;
    return data;
  }, key);
  const [outdated, setOutdated] = useState<{ data?: Data }>();
  const lastHanded = useRef(handed);
  const reload = async () => {
    if (lastHanded.current !== handed) writesBefore.current = countWrites();
    lastHanded.current = handed;
    const isRead = await loaded.reload();
    if (!isRead && writesBefore.current !== countWrites()) setOutdated({ data: loaded.data });
  };
  // The phone may have lain there for hours, while another one was written on.
  useOwnerReturn(reload);
  if (loaded.data === undefined || loaded.data !== outdated?.data) return { ...loaded, reload, isOutdated: false };
  return { status: loaded.isReloading ? 'loading' : 'failed', data: undefined, reload, isOutdated: true } as const;
};
