import type { PromoRedeemed } from '@/contract/records/club';
import { PROMO_CODE_REFUSALS } from '@/contract/scanner';
import { Refusal } from '../../service';
import type { Store } from '../store';
import { utcTime } from '../time';
import { perWorld, type World } from '../world';
import { leftThisMonth } from './monthlyLimit';
import { giveDeal } from './ownDeals';

/** A promo code of another company. The customer shows it to the store. */
interface PromoCode {
  code: string;
  name: string;
  /** The pesos that the customer doesn't have to pay. The store gets the same sum off its next order. */
  pesos: number;
  isExpired?: true;
  redeemed?: { by: string; at: number; result?: PromoRedeemed };
}

const codesOf = perWorld((world): PromoCode[] => [
  { code: 'ABCD1234', name: 'Sabong Luntian', pesos: 25 },
  { code: 'KAPE2027', name: 'Kape Umaga', pesos: 40 },
  { code: 'LUMA2020', name: 'Kape Umaga', pesos: 40, isExpired: true },
  { code: 'GAMIT001', name: 'Sabong Luntian', pesos: 25, redeemed: { by: 'ben.tindahan', at: world.startedAt } },
]);

export const promoCodeOf = (world: World, code: string) =>
  codesOf(world).find((one) => one.code === code.trim().toUpperCase());

/** Pesos that a store may still give for promo codes this month. */
export const promoBudgetLeft = (world: World, store: Store) =>
  leftThisMonth(world, store, store.promoLimit, codesOf(world));

/** Finds a code that the store can accept. Refuses codes that are wrong, too old or used. */
export const openCode = (world: World, code: string) => {
  const promo = promoCodeOf(world, code);
  if (!promo) throw new Refusal(PROMO_CODE_REFUSALS.INVALID_CODE);
  if (promo.isExpired) throw new Refusal(PROMO_CODE_REFUSALS.PROMO_EXPIRED);
  if (promo.redeemed) throw new Refusal('ALREADY_REDEEMED');
  return promo;
};

/**
 * Accepts a code, and gives the store a voucher for its next order. If the store sends the same code again, it gets the
 * same voucher.
 */
export const redeemCode = (world: World, store: Store, code: string): PromoRedeemed => {
  const { redeemed } = promoCodeOf(world, code) ?? {};
  if (redeemed?.by === store.username && redeemed.result) return redeemed.result;
  const promo = openCode(world, code);
  if (promo.pesos > promoBudgetLeft(world, store)) throw new Refusal(PROMO_CODE_REFUSALS.STORE_LIMIT_REACHED);
  const deal = giveDeal(world, store, {
    name: [`₱${promo.pesos} off mula sa Mirabo`, `₱${promo.pesos} off from Mirabo`],
    text: ['Sa order na ₱500 pataas', 'On orders of ₱500 and up'],
    value: promo.pesos,
    from: 500,
  });
  const at = world.now();
  const result = {
    promo_code: promo.code,
    amount_disbursed: promo.pesos,
    code: deal.voucher_code,
    store_id: store.storeId,
    status: 'REDEEMED',
    redeemed_at: utcTime(at),
    transaction_id: world.newId('T'),
    payload: { name: promo.name, title: deal.name, end_at: deal.display_end_time, amount_disbursed: promo.pesos },
  };
  promo.redeemed = { by: store.username, at, result };
  return result;
};
