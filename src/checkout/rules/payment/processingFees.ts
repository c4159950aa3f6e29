import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { isPercentage } from '@/contract/payments';
import type { PaymentProfile, ProviderSource } from '@/contract/records/payment';
import { tokaraRoundedDown } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { getInterestTotalCreditPayment } from '@/credit/rules/getInterestTotalCreditPayment';

interface ProfilePayment {
  merchantPaymentProfile?: PaymentProfile | null;
  totalAmount: number;
  totalPaymentPromoDiscount?: number;
}

/** Calculates the fee for a way to pay from its `PaymentProfile`. */
export const computePaymentProfile = ({
  merchantPaymentProfile,
  totalAmount,
  totalPaymentPromoDiscount = 0,
}: ProfilePayment) => {
  const { type = '', value = 0 } = merchantPaymentProfile?.fee ?? {};
  const rate = toNumber(value);
  const fee = isPercentage(type) ? ((totalAmount - totalPaymentPromoDiscount) * rate) / 100 : rate;
  return { profileProcessingFee: tokaraRoundedDown(fee), profileFeeRate: rate, type };
};

interface FeeLabel {
  type?: string;
  profileFeeRate?: number;
  prependText?: string;
  preFeeRateText?: string;
  postFeeRateText?: string;
}

/** "Card fee (2.5%)", or "Card fee" if the fee is in pesos. */
export const generateCardProcessingFeeLabel = ({
  type = '',
  profileFeeRate = 0,
  prependText = '',
  preFeeRateText = ' (',
  postFeeRateText = ')',
}: FeeLabel = {}) => {
  const name = prependText || texts.CARD_PROCESSING_FEE;
  return isPercentage(type) ? `${name}${preFeeRateText}${profileFeeRate}%${postFeeRateText}` : name;
};

/** True if the source of the money, its provider and the connection between them are all switched on. */
export const isPaymentProviderSourceEnabled = (providerSource?: ProviderSource | null) =>
  [providerSource, providerSource?.provider, providerSource?.source].every((part) => toBoolean(part?.is_enabled));

interface FeesAsked {
  totalAmountUsed?: number;
  /** Contains the fee for the way to pay. Without a profile, only the fee for credit is added. */
  merchantPaymentProfile?: PaymentProfile | null;
  ledraConfig?: { interestType?: string; creditInterest?: number | string };
}

/** The fees that credit and the way to pay add to an amount. */
export const computeTotalProcessingFee = ({
  totalAmountUsed = 0,
  merchantPaymentProfile,
  ledraConfig = {},
}: FeesAsked) => {
  const { interest } = getInterestTotalCreditPayment({ ...ledraConfig, credit: totalAmountUsed });
  const { profileProcessingFee } = computePaymentProfile({ merchantPaymentProfile, totalAmount: totalAmountUsed });
  return {
    creditServiceProcessingFee: interest,
    paymentProfileProcessingFee: profileProcessingFee,
    totalProcessingFee: sum([interest, profileProcessingFee]),
    totalAmountDue: sum([totalAmountUsed, interest, profileProcessingFee]),
  };
};
