import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { parseAddress } from '@/core/values/addresses';

/** Events tell which link has brought the owner, and count for it for some days. */
export const noteLink = (link: string) => {
  const address = parseAddress(link);
  if (!address) return;
  keyValueStore.multiSet([
    [storageKeys.DEEPLINK_DATA, JSON.stringify(Object.fromEntries(address.searchParams))],
    [storageKeys.BRANCH_LINK_LAST_CLICKED, Date.now()],
  ]);
};
