import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { BILLING_PERIODS } from '@/contract/credit';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { installmentPlan } from '@/credit/rules/installments';

interface Plan {
  amount: number;
  /** The part of the amount from which the fee is calculated, if it isn't the whole amount. */
  feeBase?: number;
  totalInstallments: number;
  billingPeriod?: string;
  billingPeriodText?: string;
  creditInterest?: number | string;
  interestType?: string;
}

/** "₱260.00 every week": the amount of one installment with a part of the fee. Empty if there are no installments. */
export const getInstallmentAmount = ({
  amount,
  feeBase,
  totalInstallments,
  billingPeriod,
  billingPeriodText,
  creditInterest,
  interestType,
}: Plan) => {
  const option = {
    interest_type: interestType,
    credit_interest: toNumber(creditInterest),
    number_of_installments: totalInstallments,
  };
  const [first] = installmentPlan({ amount, feeBase, option }).parts;
  if (!first) return '';
  const period = billingPeriodText || (billingPeriod === BILLING_PERIODS.WEEKLY ? texts.EVERY_WEEK : texts.EVERY_MONTH);
  return `${getFormattedPesos(first.amount)} ${appStrings.EVERY} ${period}`;
};
