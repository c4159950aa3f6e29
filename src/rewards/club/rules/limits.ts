import type { RedemptionLimit } from '@/contract/records/club';

export interface ExceededLimit {
  /** Says which limit is exceeded: the store's, the customer's (`SUKI`), or the one for promo codes (`EXTERNAL`). */
  kind: 'STORE' | 'SUKI' | 'EXTERNAL';
  /** The discount in pesos that the store can still give. */
  left: number;
}

const leftOf = (limit?: RedemptionLimit) => limit?.remainingLimit ?? Number.POSITIVE_INFINITY;

/**
 * Returns the limit that `pesos` exceeds: the store's or the customer's. If `pesos` exceeds both, it returns the lower
 * limit. A limit that is missing is never exceeded.
 */
export const exceededLimit = (
  pesos: number,
  ofStore?: RedemptionLimit,
  ofSuki?: RedemptionLimit,
): ExceededLimit | undefined => {
  const [store, suki] = [leftOf(ofStore), leftOf(ofSuki)];
  if (Math.min(store, suki) >= pesos) return undefined;
  return store < suki ? { kind: 'STORE', left: store } : { kind: 'SUKI', left: suki };
};
