import { texts } from '@/checkout/credit/texts';
import { renderProcessingFeeLabel } from '@/checkout/rules/payment/paymentSummary';
import { iconNames } from '@/contract/names/iconNames';
import type { CreditService } from '@/contract/records/credit';
import type { LedraInstallment } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { toShortDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { useBillingDates } from '@/credit/requests/useGetExpectedBillingDate';
import { getBillingDateByServiceId } from '@/credit/rules/bills';
import { installmentPlan } from '@/credit/rules/installments';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** A row of `summaryDetails`. The keys of `summaryDetails` are also the test ids of the rows. */
export interface SummaryEntry {
  label: string;
  value: string;
  labelLeftFAIcon?: string;
  valueRightZTIcon?: string;
  type?: 'total' | 'good';
}

interface PlannedPurchase {
  /** The amount that is paid with credit, before promotions. */
  amount: number;
  /** The fee for the credit is a percentage of this amount. The default is `amount` after promotions. */
  feeBase?: number;
  creditServiceKey?: string;
  /** The chosen plan. Without a plan, the schedule is empty. */
  selectedCreditOption?: Partial<CreditService>;
  /** The delivery date, such as "2027-01-05". If it is missing, the dates of the plan are counted from today. */
  expectedConfirmationDate?: string;
  totalDiscountFromPaymentPromo?: number;
  totalRebateFromPaymentPromo?: number;
}

/** The sums of a purchase that is paid back in parts, and the date of each part. */
export const useLedraInstallmentSummary = ({
  amount,
  feeBase,
  creditServiceKey,
  selectedCreditOption: option,
  expectedConfirmationDate,
  totalDiscountFromPaymentPromo: discount = 0,
  totalRebateFromPaymentPromo: rebate = 0,
}: PlannedPurchase) => {
  const dates = useBillingDates(option !== undefined && creditServiceKey, expectedConfirmationDate);
  const billingDate = getBillingDateByServiceId(
    dates.data,
    option?.credit_service_option_id,
    option,
  )?.expected_billing_date;
  const { fee, total, parts } = installmentPlan({
    amount: sum([amount, -discount]),
    feeBase,
    option: option ?? {},
    billingDate,
    deliveryDate: expectedConfirmationDate,
  });
  const summaryDetails: Readonly<Record<string, SummaryEntry>> = {
    amount: { label: appStrings.AMOUNT, value: getFormattedPesos(amount) },
    ...(discount > 0 && {
      promo: {
        label: texts.PAYMENT_PROMO,
        value: getFormattedPesos(-discount),
        labelLeftFAIcon: iconNames.TAG,
        type: 'good',
      },
    }),
    fee: {
      label: renderProcessingFeeLabel(option?.credit_interest, option?.interest_type),
      value: getFormattedPesos(fee),
    },
    total: { label: texts.TOTAL_TO_PAY_BACK, value: getFormattedPesos(total), type: 'total' },
    ...(rebate > 0 && {
      cashback: {
        label: texts.CASHBACK,
        value: getFormattedPesos(rebate),
        valueRightZTIcon: illustrationNames.BRI_VO_WALLET,
        type: 'good',
      },
    }),
  };
  const installmentSchedule: readonly LedraInstallment[] = parts.map((part, place) => ({
    id: place + 1,
    title: `installment-${place + 1}`,
    date: toShortDate(part.date),
    label: part.isOnDelivery ? texts.ON_DELIVERY : undefined,
    amount: getFormattedPesos(part.amount),
  }));
  const isReady = billingDate !== undefined && parts.length > 0;
  const isLoading = dates.status === 'loading' || dates.isReloading;
  return {
    /** The sum of all parts, with the fee. */
    total,
    /** The sum of the first part. */
    installmentAmount: parts[0]?.amount ?? 0,
    installmentSchedule: isReady ? installmentSchedule : [],
    summaryDetails,
    loader: { loading: isLoading, message: texts.FETCHING_INSTALLMENT_SUMMARY },
    hasFailed: !isLoading && !isReady,
    fetchInstallmentSummary: dates.reload,
  };
};
