import type { VoucherRecord } from '@/contract/records/voucher';
import { toNumber } from '@/core/values/numbers';
import {
  isCRPVoucher,
  isDiscountVoucher,
  isMaxDiscountSet,
  isPaymentOptionsVoucher,
  isRebateVoucher,
  isTOCCheckoutVoucher,
  isTOCVoucher,
  isVoucherApplied,
} from './kinds';
import { getPotentialRebate } from './rebates';

interface OrderReward {
  voucherAppliedStatus?: VoucherRecord['voucherAppliedStatus'];
  /** The pesos on which it is worked out. */
  amount?: unknown;
  promo?: Partial<VoucherRecord> | null;
  ignoreMaxDiscount?: boolean;
}

const holdsForOrders = [isTOCVoucher, isTOCCheckoutVoucher, isCRPVoucher, isPaymentOptionsVoucher];

/** What a voucher for a whole order, or for a way to pay it, takes off and brings back. */
export const computeTOCRebates = ({ voucherAppliedStatus, amount, promo, ignoreMaxDiscount = false }: OrderReward) => {
  const isWorthIt =
    isVoucherApplied({ voucherAppliedStatus }) &&
    toNumber(promo?.rebate_value) > 0 &&
    holdsForOrders.some((holds) => holds(promo));
  const most = !ignoreMaxDiscount && isMaxDiscountSet(promo?.max_discount) ? toNumber(promo?.max_discount) : Infinity;
  const reward = promo && isWorthIt ? Math.min(getPotentialRebate(amount, promo), most) : 0;
  return {
    // Nothing can cost less than nothing.
    totalDiscountFromPromo: isDiscountVoucher(promo) ? Math.min(reward, toNumber(amount)) : 0,
    totalRebateFromPromo: isRebateVoucher(promo) ? reward : 0,
  };
};
