import { PAYMENT_METHODS, type PaymentMethod } from '@/contract/payments';
import { PromoType, RebateType } from '@/contract/promotions';
import type { CreditServiceOption } from '@/contract/records/credit';
import type { ParcelPayment } from '@/contract/records/order';
import { feeOf } from '../credit/creditOptions';
import { downToCentavo, toCentavo } from '../money';
import { chargeOf, type Profile, rulesOf } from '../payments/paymentProfiles';

export interface Paying {
  method?: PaymentMethod;
  /** The pesos that the store wants to pay with coins or credit. The rest is paid in cash. */
  pays?: number;
  profile?: Profile;
  credit?: CreditServiceOption;
}

/** The pesos that the store saves or gets back because it pays in this way. `paid` is the sum that it pays. */
const worthOf = ({ promotion }: Partial<Profile> = {}, paid: number) => {
  if (!promotion || paid < Number(rulesOf(promotion)[0]?.target_value ?? 0)) return 0;
  const value = Number(promotion.rebate_value);
  if (promotion.rebate_type === RebateType.ABSOLUTE) return value;
  return (promotion.promo_type === PromoType.DISCOUNT ? toCentavo : downToCentavo)((paid * value) / 100);
};

/**
 * Calculates how a sum is paid. `paid` is the part that coins, credit or the card pay after the discount. `cashback` is
 * the sum that the store gets back in coins.
 */
export const parcelPayment = (due: number, { method = PAYMENT_METHODS.COD, pays, profile, credit }: Paying) => {
  if (method === PAYMENT_METHODS.COD) {
    return { payment: { method, amount: due } satisfies ParcelPayment, paid: 0, cashback: 0 };
  }
  const offered = Math.min(due, pays ?? due);
  const worth = Math.min(due, worthOf(profile, offered));
  const isDiscount = profile?.promotion?.promo_type === PromoType.DISCOUNT;
  const paid = toCentavo(Math.min(offered, isDiscount ? due - worth : due));
  const fee = credit
    ? { type: credit.interest_type ?? '', value: Number(credit.credit_interest), amount: feeOf(credit, paid) }
    : profile && { ...profile.fee, amount: chargeOf(profile.fee, paid) };
  const payment: ParcelPayment = {
    method,
    amount: paid,
    ...(fee && { fee }),
    ...(isDiscount && worth && { discount: { type: PromoType.DISCOUNT, value: worth, amount: worth } }),
  };
  return { payment, paid, cashback: isDiscount ? 0 : worth };
};
