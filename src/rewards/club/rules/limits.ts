import type { RedemptionLimit } from '@/contract/records/club';

export interface ExceededLimit {
  /** The limit of the store, of the customer, or of promo codes. */
  kind: 'STORE' | 'SUKI' | 'EXTERNAL';
  /** Pesos that can still be given. */
  left: number;
}

const leftOf = (limit?: RedemptionLimit) => limit?.remainingLimit ?? Number.POSITIVE_INFINITY;

/**
 * The limit that this amount exceeds. If it exceeds both limits, this is the lower one. An unknown limit is never
 * exceeded.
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
