import { BANNER_LOCATIONS } from '@/contract/catalog';
import { storageKeys } from '@/contract/names/storageKeys';
import type { BannerEntry } from '@/contract/records/marketingTool';
import { isInBetween } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';

/** Whether the banner is one of the stories at the top of the home screen. */
export const isStory = ({ location_names }: BannerEntry) => location_names === BANNER_LOCATIONS.CRMStoriesHomepage;

/** The storage key for the position of the next banner on a screen. */
export const getBannerIndexKey = (location = '') => location && `${storageKeys.BANNER_INDEX}${location}`;

/**
 * The banners that are valid now in these locations, each only once. The most important banner comes first, then the
 * one that ends first.
 */
export const getBannersByLocation = (
  banners: readonly BannerEntry[] | null | undefined,
  locations: readonly string[] = [],
): BannerEntry[] => {
  const ids = new Set<BannerEntry['id']>();
  const shown = (banners ?? []).filter(({ id, is_active, start_date, end_date, location_names = '' }) => {
    if (!is_active || ids.has(id) || !locations.includes(location_names)) return false;
    if (!isInBetween(start_date, end_date)) return false;
    ids.add(id);
    return true;
  });
  return orderBy(shown, [({ priority }) => toNumber(priority), 'end_time', 'created_at'], ['asc', 'asc', 'desc']);
};
