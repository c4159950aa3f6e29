import { perWorld, type World } from './world';

/** A code that a customer brings from a promo of others. */
export interface PromoCode {
  code: string;
  name: string;
  /** Pesos that the store gets for it. */
  amount: number;
  isExpired?: true;
  /** The store that has redeemed it, and when. */
  redeemedBy?: string;
  redeemedAt?: string;
}

const codesOf = perWorld((): PromoCode[] => [
  { code: 'ABCD1234', name: 'Sabong Luntian', amount: 25 },
  { code: 'KAPE2027', name: 'Kape Umaga', amount: 40 },
  { code: 'LUMA2020', name: 'Kape Umaga', amount: 40, isExpired: true },
  { code: 'GAMIT001', name: 'Sabong Luntian', amount: 25, redeemedBy: '70012', redeemedAt: '2026-12-01 08:00:00' },
]);

export const promoCodeOf = (world: World, code: string) =>
  codesOf(world).find((one) => one.code === code.trim().toUpperCase());
