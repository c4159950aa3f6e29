import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT } from '@/contract/mobileNumbers';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CashLoanConfiguration, CashLoanPartner, CreditService } from '@/contract/records/credit';
import type { PaymentInProgress, RequiredLedraOption, SelectedPayment } from '@/contract/records/payment';
import type { Numeric } from '@/contract/records/values';
import { eServiceTypes } from '@/contract/settings';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { convertToLocalDate } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { formatMobileNumber, toLocalNumber } from '@/core/values/mobileNumbers';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { FIELDS } from './payment/paymentFields';
import { serviceTypes } from './payment/paymentServiceConstants';
import { isPaymentUsingLedra } from './payment/paymentTests';

interface CashLoan {
  mode?: string;
  amount?: Numeric;
  bankName?: string;
  referenceNumber?: string;
  accountNumber?: string;
  processedOn?: string;
}

/** The details that the owner reads after a cash loan is sent. */
export const getCashLoanStatusTexts = ({
  mode,
  amount = 0,
  bankName = '',
  referenceNumber = '',
  accountNumber = '',
  processedOn = '',
}: CashLoan) => [
  { header: texts.TRANSFER_TO, message: bankName },
  {
    header: appStrings.ACCOUNT_NUMBER,
    message: formatMobileNumber(accountNumber && toLocalNumber(accountNumber), MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT),
  },
  { header: texts.AMOUNT_YOU_WILL_RECEIVE, message: getFormattedPesos(amount) },
  { header: texts.TRANSFER_FROM, message: isPaymentUsingLedra(mode) ? texts.LEDRA_RIMBO : appStrings.TOKARA },
  { header: appStrings.DATE, message: convertToLocalDate(processedOn, 'MMM DD, YYYY hh:mm A') },
  { header: appStrings.REFERENCE_NUMBER, message: referenceNumber },
];

interface CashLoanPurchase {
  cashLoanInfo: CashLoanConfiguration;
  requiredLedraOption?: RequiredLedraOption;
  dailyLimitInfo?: PaymentInProgress['dailyLimitInfo'];
  provider?: { name?: string; provider_key?: string } | null;
  selectedCreditOption?: Partial<CreditService>;
  selectedPayment?: SelectedPayment;
  supplierName?: string;
  isBlocked?: boolean;
  cashLoanLimit?: Numeric;
}

/** Returns the purchase with which a cash loan starts. The app handles a cash loan like a purchase. */
export const getCashLoanMerchantData = ({
  cashLoanInfo,
  requiredLedraOption = {},
  dailyLimitInfo,
  provider,
  selectedCreditOption,
  selectedPayment,
  supplierName,
  isBlocked,
  cashLoanLimit,
}: CashLoanPurchase): PaymentInProgress => {
  const { credit_service_key, min_amount, max_amount, misc = {} } = cashLoanInfo;
  const { feat_img: image, feat_comment: comment } =
    typeof misc === 'string' ? parseJSONObjectString<CashLoanPartner>(misc) : misc;
  const limit = toNumber(cashLoanLimit);
  const value = toLocalNumber(keyValueStore.get(storageKeys.CONTACT_NO));
  return {
    serviceType: serviceTypes.CASH_LOAN,
    eService: eServiceTypes.DB_QR_MERCHANTS,
    isBlocked,
    selectedPayment,
    dailyLimitInfo,
    selectedCreditOption,
    selectedMerchant: { name: supplierName, credit_service_key },
    requiredLedraOption: {
      ...requiredLedraOption,
      ledraAmount: limit,
      ledraMinCredit: Math.max(toNumber(min_amount), toNumber(requiredLedraOption.ledraMinCredit)),
      isRimbo: limit === toNumber(max_amount),
    },
    transferToProvider: provider
      ? {
          title: provider.name,
          image,
          provider_key: provider.provider_key,
          otherPaymentInfo: {
            customSummaryTexts: [{ label: 'Account Number', value, type: FIELDS.MOBILE_NUMBER }],
            comment,
          },
        }
      : {},
  };
};
