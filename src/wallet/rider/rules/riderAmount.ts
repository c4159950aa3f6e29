import type { CollectionTerms, RechargeType } from '@/contract/records/topUp';
import { CHARGING_TYPES, FEE_TYPES } from '@/contract/topUps';
import { parseJSONObjectString } from '@/core/values/json';
import { getShortPesos, removeAmountFormat } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { getCollectionFee, limitsText } from '@/wallet/rules/topUpFees';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface Judged {
  message: string;
  error: boolean;
  /** True if the owner needn't pay a fee for this amount. */
  isWaived: boolean;
  /** In pesos. */
  fee: number;
}

const { FREE, FREE_EQUAL_GT_MIN, WITHFEE_NO_MIN, WITHFEE_LT_MIN, WITHFEE_EQUAL_GT_MIN } = CHARGING_TYPES;

/** The rider's fee for an amount, and whether the amount is allowed. */
export const judgeRiderAmount = (typed: string, terms: CollectionTerms): Judged => {
  const { minimum_amount: least = 0, maximum_amount: most = 0, fee_value = 0, fee_type, charge_type } = terms;
  const maximum = limitsText(0, most);
  const range = limitsText(least, most);
  const amount = removeAmountFormat(typed);
  const isBelow = typed !== '' && amount < least;
  const isFree = fee_type === FEE_TYPES.FREE;
  const fee = getCollectionFee({ fee: fee_value, feeType: fee_type, amount: typed });
  const judged = { message: maximum, error: false, isWaived: false, fee: 0 };
  if (toNumber(most) && amount > most) return { ...judged, error: true };
  switch (charge_type) {
    case FREE:
      return { ...judged, isWaived: true };
    case FREE_EQUAL_GT_MIN:
      return { message: range, error: isBelow, isWaived: true, fee: 0 };
    case WITHFEE_NO_MIN:
      return { ...judged, isWaived: isFree, fee };
    case WITHFEE_LT_MIN: {
      const isWaived = isFree || amount >= least;
      const message = least ? texts.NO_CONVENIENCE_FEE_FOR_TOP_UPS(getShortPesos(least)) : maximum;
      return { ...judged, message, isWaived, fee: isBelow && !isWaived ? fee : 0 };
    }
    case WITHFEE_EQUAL_GT_MIN:
      return { message: range, error: isBelow, isWaived: isFree, fee };
    default:
      return judged;
  }
};

/**
 * Returns the recharge type with the limits and the fee from `terms`. If `terms` has no limits, the type keeps its own
 * limits.
 */
export const withTerms = (type: Partial<RechargeType>, terms: CollectionTerms): Partial<RechargeType> => ({
  ...type,
  min_limit: toNumber(terms.minimum_amount) || type.min_limit,
  max_limit: toNumber(terms.maximum_amount) || type.max_limit,
  processing_fee: toNumber(terms.fee_value) || type.processing_fee,
  fee_type: terms.fee_type,
});

/** The terms that have just loaded. If some of them are missing, the ones of the recharge type apply. */
export const currentTerms = (
  type: Partial<RechargeType>,
  usualCharge: string | undefined,
  { charge_type = usualCharge, fee_type = type.fee_type, ...sums }: CollectionTerms = {},
): CollectionTerms => {
  const { min_limit, max_limit, processing_fee } = withTerms(type, sums);
  return {
    minimum_amount: min_limit,
    maximum_amount: max_limit,
    fee_value: processing_fee,
    fee_type,
    charge_type,
  };
};

const ownFields = ['from_account_id', 'store_username', 'c_order_id', 'amount', 'recharge_type_id'];

/**
 * Reads the details from a rider's QR code. The code can't set the store or the amount. The store is the one that has
 * signed in, and the owner types the amount.
 */
export const readRiderCode = (data?: string) => {
  const code = parseJSONObjectString(data);
  const isIncomplete = ['from_account_id', 'store_username'].some((field) => field in code && !code[field]);
  return {
    isIncomplete,
    fee: toNumber(code.processing_fee),
    extraInfo: Object.fromEntries(Object.entries(code).filter(([field]) => !ownFields.includes(field))),
  };
};
