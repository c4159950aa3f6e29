import type { RedemptionLimit } from '@/contract/records/club';

export interface ExceededLimit {
  /** Whose it is, or that of promo codes. */
  kind: 'STORE' | 'SUKI' | 'EXTERNAL';
  /** Pesos that can still be given. */
  left: number;
}

const leftOf = (limit?: RedemptionLimit) => limit?.remainingLimit ?? Number.POSITIVE_INFINITY;

/** The limit that so many pesos go beyond, the lower one of two. Where none is known, the service minds it. */
export const exceededLimit = (
  pesos: number,
  ofStore?: RedemptionLimit,
  ofSuki?: RedemptionLimit,
): ExceededLimit | undefined => {
  const [store, suki] = [leftOf(ofStore), leftOf(ofSuki)];
  if (Math.min(store, suki) >= pesos) return undefined;
  return store < suki ? { kind: 'STORE', left: store } : { kind: 'SUKI', left: suki };
};
