import type { MerchantRecord } from '@/contract/records/merchant';
import { orderBy } from '@/core/values/orderBy';
import { isZentaroFulFillment } from './merchantHelpers';

type Merchants = readonly MerchantRecord[];

/** Those without a ranking come last. */
const first = (merchants: Merchants): MerchantRecord | undefined => orderBy(merchants, ['ranking'])[0];

/** The supplier on whose shop an edition with one shop opens. */
export const getPreferredMerchant = (merchants: Merchants) => merchants.find(isZentaroFulFillment) ?? first(merchants);

/** Of the suppliers whose orders the maker delivers, the first by ranking; any supplier where there is none, if wanted. */
export const getMerchantWithLowestFulfillment = (
  merchants: Merchants = [],
  canBeAny = false,
): MerchantRecord | null => {
  const own = merchants.filter(isZentaroFulFillment);
  if (!own.length && canBeAny) return first(merchants) ?? null;
  return first(own.filter(({ ranking }) => typeof ranking === 'number')) ?? null;
};
