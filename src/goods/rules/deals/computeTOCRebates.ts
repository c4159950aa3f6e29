import type { VoucherRecord } from '@/contract/records/voucher';
import { toNumber } from '@/core/values/numbers';
import {
  isCRPVoucher,
  isDiscountVoucher,
  isMaxDiscountSet,
  isPaymentOptionsVoucher,
  isRebateVoucher,
  isTOCCheckoutDiscountPromo,
  isTOCCheckoutRebatePromo,
  isTOCDiscountPromo,
  isTOCRebatePromo,
  isVoucherApplied,
} from './kinds';
import { getPotentialRebate } from './rebates';

interface OrderReward {
  voucherAppliedStatus?: VoucherRecord['voucherAppliedStatus'];
  /** The amount from which the reward is calculated, in pesos. */
  amount?: unknown;
  promo?: Partial<VoucherRecord> | null;
  ignoreMaxDiscount?: boolean;
}

type Promo = OrderReward['promo'];

const isRuleOrPayment = (promo: Promo) => isCRPVoucher(promo) || isPaymentOptionsVoucher(promo);
const takesOff = (promo: Promo) =>
  isTOCDiscountPromo(promo) ||
  isTOCCheckoutDiscountPromo(promo) ||
  (isRuleOrPayment(promo) && isDiscountVoucher(promo));
const bringsBack = (promo: Promo) =>
  isTOCRebatePromo(promo) || isTOCCheckoutRebatePromo(promo) || (isRuleOrPayment(promo) && isRebateVoucher(promo));

/** The discount and the coins of a voucher for a whole order, or for a payment method. */
export const computeTOCRebates = ({ voucherAppliedStatus, amount, promo, ignoreMaxDiscount = false }: OrderReward) => {
  const isWorthIt = isVoucherApplied({ voucherAppliedStatus }) && toNumber(promo?.rebate_value) > 0;
  const most = !ignoreMaxDiscount && isMaxDiscountSet(promo?.max_discount) ? toNumber(promo?.max_discount) : Infinity;
  const reward = promo && isWorthIt ? Math.min(getPotentialRebate(amount, promo), most) : 0;
  return {
    // A discount can't be higher than the price.
    totalDiscountFromPromo: takesOff(promo) ? Math.min(reward, toNumber(amount)) : 0,
    totalRebateFromPromo: bringsBack(promo) ? reward : 0,
  };
};
