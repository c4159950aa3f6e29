/*
 * Works out one instalment of a purchase, fee included, and words it together with its billing
 * period.
 */
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { computeTotalProcessingFee } from './processingFees';

interface Plan {
  amount: number;
  totalInstallments: number;
  billingPeriod?: string;
  billingPeriodText?: string;
  creditInterest?: number | string;
  interestType?: string;
}

/** "₱260.00 every week": what one part comes to, its share of the fee included. */
export const getInstallmentAmount = ({
  amount,
  totalInstallments,
  billingPeriod,
  billingPeriodText,
  creditInterest,
  interestType,
}: Plan) => {
  const ledraConfig = { interestType, creditInterest };
  const { creditServiceProcessingFee } = computeTotalProcessingFee({ totalAmountUsed: amount, ledraConfig });
  // The fee is added before dividing: 1000 with a fee of 40 in 4 parts gives 260.
  // `totalInstallments` must be above zero.
  const part = getFormattedPesos((amount + creditServiceProcessingFee) / totalInstallments);
  // A ready-made text wins. Otherwise anything but `WEEKLY`, a missing period included, reads as
  // monthly.
  const period = billingPeriodText || (billingPeriod === 'WEEKLY' ? texts.EVERY_WEEK : texts.EVERY_MONTH);
  return `${part} ${appStrings.EVERY} ${period}`;
};
