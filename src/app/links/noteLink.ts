import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { parseAddress } from '@/core/values/addresses';
import { saveReferrerCode } from './saveReferrerCode';

/**
 * Stores which link has brought the owner to the app, and who has sent the link. Later events report the link's
 * parameters.
 */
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
