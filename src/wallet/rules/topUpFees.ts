import { CALCULATE_ON, FEE_TYPES, SERVICE_FEE_TYPES } from '@/contract/topUps';
import { getFormattedAmount, getShortPesos, removeAmountFormat } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

/** Calculates a fee from its percentage. The fee is rounded here, so that the app shows and sends the same fee. */
const shareOf = (amount: number, percent: unknown) => getFormattedAmount((amount * toNumber(percent)) / 100);

/** For each rule of the service, a function that returns true if an amount costs a fee. */
const isDue: Readonly<Record<string, (amount: number, least: number) => boolean>> = {
  [CALCULATE_ON.LT_MIN]: (amount, least) => amount < least,
  [CALCULATE_ON.GTE_MIN]: (amount, least) => amount >= least,
  [CALCULATE_ON.LTE_MIN]: (amount, least) => amount <= least,
  [CALCULATE_ON.GT_MIN]: (amount, least) => amount > least,
  [CALCULATE_ON.ALWAYS]: () => true,
};

interface OnlineFee {
  calculate_on?: string;
  /** As the owner typed it. */
  amount: string | number;
  minAmountForFee?: number;
  /** In pesos or percent, as `serviceFeeType` says. */
  serviceFee?: number;
  serviceFeeType?: number;
}

/** The fee of an online top-up, in pesos. */
export const getServiceFeeBasedOnChargingType = ({
  calculate_on = '',
  amount,
  minAmountForFee,
  serviceFee,
  serviceFeeType,
}: OnlineFee) => {
  const typed = removeAmountFormat(amount);
  if (!typed || !isDue[calculate_on]?.(typed, toNumber(minAmountForFee))) return 0;
  return serviceFeeType === SERVICE_FEE_TYPES.PERCENTAGE ? shareOf(typed, serviceFee) : getFormattedAmount(serviceFee);
};

/** The fee that is shown beside the name of an option. */
export const getServiceFee = (fee: number, feeType?: number) =>
  feeType === SERVICE_FEE_TYPES.PERCENTAGE ? `${fee}%` : getShortPesos(fee);

interface RiderFee {
  fee?: number;
  feeType?: string;
  amount?: string | number;
}

/** The rider's fee for collecting cash, in pesos. */
export const getCollectionFee = ({ fee = 0, feeType, amount }: RiderFee) => {
  if (feeType === FEE_TYPES.FREE) return 0;
  return feeType === FEE_TYPES.PERCENTAGE ? shareOf(toNumber(amount), fee) : getFormattedAmount(fee);
};

interface Limits {
  minAmount?: number | string;
  maxAmount?: number | string;
  minAmountForFee?: number | string;
}

/** The texts that can appear below an amount. Each one names a limit, or the amounts that have no fee. */
export const DEFAULT_ERROR_MESSAGES = ({
  minAmount = '',
  maxAmount = '',
  minAmountForFee = '',
}: Limits): Readonly<Record<string, string>> => {
  const least = getShortPesos(minAmountForFee);
  const range = texts.RANGE(getShortPesos(minAmount), getShortPesos(maxAmount));
  return {
    [CALCULATE_ON.NEVER]: range,
    [CALCULATE_ON.ALWAYS]: range,
    [CALCULATE_ON.LT_MIN]: texts.NO_FEE_FROM(least),
    [CALCULATE_ON.GT_MIN]: texts.NO_FEE_UP_TO(least),
    [CALCULATE_ON.LTE_MIN]: texts.NO_FEE_ABOVE(least),
    [CALCULATE_ON.GTE_MIN]: texts.NO_FEE_BELOW(least),
    MINIMUM: texts.MINIMUM(getShortPesos(minAmount)),
    MAXIMUM: texts.MAXIMUM(getShortPesos(maxAmount)),
  };
};

interface TypedAmount {
  minAmount?: number;
  maxAmount?: number;
  minFee?: number;
  /** As the owner typed it. */
  amount: string | number;
  calculate_on?: string;
}

/**
 * The line below the amount. If the amount is too low or too high, it shows the limit. Otherwise, it shows the rule of
 * the fee.
 */
export const getErrorMessages = ({ minAmount, maxAmount, minFee, amount, calculate_on = '' }: TypedAmount) => {
  const messages = DEFAULT_ERROR_MESSAGES({ minAmount, maxAmount, minAmountForFee: minFee });
  const typed = removeAmountFormat(amount);
  if (typed && minAmount && typed < minAmount) return { error: true, message: messages.MINIMUM ?? '' };
  if (typed && maxAmount && typed > maxAmount) return { error: true, message: messages.MAXIMUM ?? '' };
  const limit = minAmount ? messages.MINIMUM : maxAmount ? messages.MAXIMUM : '';
  return { error: false, message: messages[calculate_on] || limit || '' };
};
