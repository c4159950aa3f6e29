import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { parseAddress } from '@/core/values/addresses';
import { saveReferrerCode } from './saveReferrerCode';

/** Events tell which link has brought the owner, and count for it for some days; so does who has sent it. */
export const noteLink = (link: string) => {
  const address = parseAddress(link);
  if (!address) return;
  const parameters = Object.fromEntries(address.searchParams);
  keyValueStore.multiSet([
    [storageKeys.DEEPLINK_DATA, JSON.stringify(parameters)],
    [storageKeys.BRANCH_LINK_LAST_CLICKED, Date.now()],
  ]);
  saveReferrerCode(parameters, link);
};
