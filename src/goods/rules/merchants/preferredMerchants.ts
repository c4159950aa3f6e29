import type { MerchantRecord } from '@/contract/records/merchant';
import { orderBy } from '@/core/values/orderBy';
import { isZentaroFulFillment } from './merchantHelpers';

type Merchants = readonly MerchantRecord[];

/** The first supplier by ranking. Suppliers without a ranking come last. */
const first = (merchants: Merchants): MerchantRecord | undefined => orderBy(merchants, ['ranking'])[0];

/** Some editions of the app open one supplier's shop at the start. This function chooses that supplier. */
export const getPreferredMerchant = (merchants: Merchants) => merchants.find(isZentaroFulFillment) ?? first(merchants);

/**
 * The supplier with the lowest `ranking` among those whose goods the app's maker delivers. If there are none and
 * `canBeAny` is true, all suppliers count.
 */
export const getMerchantWithLowestFulfillment = (
  merchants: Merchants = [],
  canBeAny = false,
): MerchantRecord | null => {
  const own = merchants.filter(isZentaroFulFillment);
  if (!own.length && canBeAny) return first(merchants) ?? null;
  return first(own.filter(({ ranking }) => typeof ranking === 'number')) ?? null;
};
