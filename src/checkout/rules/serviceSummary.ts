import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { CreditService } from '@/contract/records/credit';
import type { AmountInfo, Payee, PromoInfo, SelectedPayment } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { calculateTotalAmount } from '@/core/eServices/calculateTotalAmount';
import { isBillers, isFinance, isRewardDisocuntType } from '@/core/eServices/serviceTests';
import { isEmpty } from '@/core/values/isEmpty';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { renderProcessingFeeLabel } from './payment/paymentSummary';
import { isPaymentTypeUsingLedra } from './payment/paymentTests';
import { computeTotalProcessingFee } from './payment/processingFees';

/** A row of a summary, and how to write its value. */
export interface DetailRow {
  label: string;
  value?: number | string | boolean;
  amountWithComma?: boolean;
  checkAmount?: boolean;
  selectedOption?: SelectedPayment | string | false | null;
  hasTagIcon?: boolean;
  isDate?: boolean;
  isTotalAmount?: boolean;
}

interface ServicePurchase {
  eService?: string;
  amountInfo?: AmountInfo;
  promoInfo?: PromoInfo;
  selectedMerchant?: Payee;
  selectedCreditOption?: Partial<CreditService>;
  selectedPayment?: SelectedPayment;
}

/** The rows with the sums of a phone load, a bill or a cash-in. */
export const getSummaryDetails = ({
  eService,
  amountInfo = {},
  promoInfo = {},
  selectedMerchant: { billerFee, smsFee } = {},
  selectedCreditOption: { credit_interest: creditInterest, interest_type: interestType } = {},
  selectedPayment,
}: ServicePurchase): DetailRow[] => {
  const principal = toNumber(amountInfo.principalAmount);
  const isLedra = isPaymentTypeUsingLedra(selectedPayment?.type);
  const ledraConfig = { creditInterest, interestType };
  const { creditServiceProcessingFee } = computeTotalProcessingFee({ totalAmountUsed: principal, ledraConfig });
  const processingFee = isLedra ? creditServiceProcessingFee : 0;
  const total = calculateTotalAmount({
    selectedPromo: promoInfo,
    principalAmount: principal,
    isLedra,
    processingFee,
    otherFee: toNumber(billerFee) + toNumber(smsFee),
  });
  const rows: (DetailRow | false)[] = [
    { label: isBillers(eService) ? texts.BILL_AMOUNT : appStrings.AMOUNT_DUE, value: principal, amountWithComma: true },
    !isEmpty(billerFee) && { label: texts.BILLERS_FEE, value: billerFee, amountWithComma: true },
    !isEmpty(smsFee) && { label: texts.SMS_FEE, value: smsFee, amountWithComma: true },
    // For a finance partner, leave out an empty fee, because the amount may already include the fee.
    !(isFinance(eService) && isEmpty(processingFee)) && {
      label: renderProcessingFeeLabel(isLedra && creditInterest, interestType),
      value: processingFee,
      checkAmount: true,
      selectedOption: selectedPayment,
    },
    !isEmpty(promoInfo.campaign) &&
      isRewardDisocuntType(promoInfo.reward_type) && {
        label: promoInfo.value || ' ',
        value: `- ${getFormattedPesos(promoInfo.discount)}`,
        hasTagIcon: true,
        isDate: true,
      },
    { label: appStrings.TOTAL_AMOUNT_DUE_CAPITAL, value: total, amountWithComma: true, isTotalAmount: true },
  ];
  return rows.filter((row) => row !== false);
};

/** The total of the summary, which the owner pays. */
export const serviceTotal = (purchase: ServicePurchase) =>
  toNumber(getSummaryDetails(purchase).find(({ isTotalAmount }) => isTotalAmount)?.value);
