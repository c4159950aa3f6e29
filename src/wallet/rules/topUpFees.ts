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

/** Names an amount in a text. The text is empty if the service has sent no amount. */
const named = (text: (pesos: string) => string, amount?: number | string) =>
  toNumber(amount) > 0 ? text(getShortPesos(amount)) : '';

/** Names the limits that the service has sent. */
export const limitsText = (least?: number | string, most?: number | string) =>
  toNumber(least) > 0 && toNumber(most) > 0
    ? texts.RANGE(getShortPesos(least), getShortPesos(most))
    : named(texts.MINIMUM, least) || named(texts.MAXIMUM, most);

/** The texts that can appear below an amount. Each one names a limit, or the amounts that have no fee. */
export const DEFAULT_ERROR_MESSAGES = ({
  minAmount,
  maxAmount,
  minAmountForFee,
}: Limits): Readonly<Record<string, string>> => ({
  [CALCULATE_ON.NEVER]: limitsText(minAmount, maxAmount),
  [CALCULATE_ON.ALWAYS]: limitsText(minAmount, maxAmount),
  [CALCULATE_ON.LT_MIN]: named(texts.NO_FEE_FROM, minAmountForFee),
  [CALCULATE_ON.GT_MIN]: named(texts.NO_FEE_UP_TO, minAmountForFee),
  [CALCULATE_ON.LTE_MIN]: named(texts.NO_FEE_ABOVE, minAmountForFee),
  [CALCULATE_ON.GTE_MIN]: named(texts.NO_FEE_BELOW, minAmountForFee),
  MINIMUM: named(texts.MINIMUM, minAmount),
  MAXIMUM: named(texts.MAXIMUM, maxAmount),
});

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
  // Some services send "0.00" for no limit.
  const most = toNumber(maxAmount);
  if (typed && most && typed > most) return { error: true, message: messages.MAXIMUM ?? '' };
  return { error: false, message: messages[calculate_on] || messages.MINIMUM || messages.MAXIMUM || '' };
};
