import type { RedemptionLimit } from '@/contract/records/club';
import type { Numeric } from '@/contract/records/values';
import { toNumber } from '@/core/values/numbers';

export interface ExceededLimit {
  /** Says which limit is exceeded: the store's, the customer's (`SUKI`), or the one for promo codes (`EXTERNAL`). */
  kind: 'STORE' | 'SUKI' | 'EXTERNAL';
  /** The discount in pesos that the store can still give. */
  left: number;
}

/** The pesos that a limit leaves. A limit that is missing is never exceeded. */
export const leftOf = (remainingLimit?: Numeric) =>
  remainingLimit === undefined ? Number.POSITIVE_INFINITY : toNumber(remainingLimit);

/**
 * Returns the limit that `pesos` exceeds: the store's or the customer's. If `pesos` exceeds both, it returns the lower
 * limit.
 */
export const exceededLimit = (
  pesos: number,
  ofStore?: RedemptionLimit,
  ofSuki?: RedemptionLimit,
): ExceededLimit | undefined => {
  const [store, suki] = [leftOf(ofStore?.remainingLimit), leftOf(ofSuki?.remainingLimit)];
  if (Math.min(store, suki) >= pesos) return undefined;
  return store < suki ? { kind: 'STORE', left: store } : { kind: 'SUKI', left: suki };
};
