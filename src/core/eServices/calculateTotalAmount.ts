import type { PromoInfo } from '@/contract/records/payment';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isRewardDisocuntType } from './serviceTests';

interface ServicePayment {
  selectedPromo?: Pick<PromoInfo, 'discount' | 'reward_type'> | null;
  principalAmount?: number | string;
  /** True if the store pays with store credit. Only then, `processingFee` is added. */
  isLedra?: boolean;
  processingFee?: number | string;
  /** The fees for the biller and for the message to the customer. */
  otherFee?: number | string;
}

/** Rounds the amount to the centavo. If a discount has made the amount negative, the result is 0. */
export const checkAmountDue = (amount: unknown) => Math.max(0, roundNumberToTwoDecimals(amount));

/** The amount that the store pays for a load, a bill or a cash-in. */
export const calculateTotalAmount = ({
  selectedPromo,
  principalAmount,
  isLedra,
  processingFee,
  otherFee,
}: ServicePayment) => {
  const discount = isRewardDisocuntType(selectedPromo?.reward_type) ? toNumber(selectedPromo?.discount) : 0;
  const due = checkAmountDue(toNumber(principalAmount) - discount);
  return roundNumberToTwoDecimals(due + toNumber(otherFee) + (isLedra ? toNumber(processingFee) : 0));
};
