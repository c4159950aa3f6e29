import { BRANCH_EVENT_NAMES } from '@/analytics/eventLists';
import { asTexts, isRefusedOrder, type Parameters } from '@/analytics/parameters';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { analyticsServices } from '@/platform/vendors/analyticsServices';

const day = 24 * 60 * 60 * 1000;
const attributionDays = 3;

/**
 * Sends an event only if a link has brought the owner to the app today or on one of the three days before. Days begin
 * at midnight UTC.
 */
export const logBranchEvent = (name: string, parameters: Parameters) => {
  if (!BRANCH_EVENT_NAMES.has(name) || isRefusedOrder(parameters)) return;
  const lastClicked = keyValueStore.get(storageKeys.BRANCH_LINK_LAST_CLICKED);
  if (!lastClicked) return;
  const today = Math.floor(Date.now() / day) * day;
  const clicked = new Date(Number(lastClicked) || lastClicked).getTime();
  if (today - clicked < attributionDays * day) analyticsServices.branch.logEvent(name, asTexts(parameters));
};
