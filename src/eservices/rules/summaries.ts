import { PAYMENT_MODES } from '@/checkout/rules/payment/orderPaymentConstants';
import { paymentModeCodes } from '@/contract/eServices';
import type { SentReceipt } from '@/contract/records/biller';
import type { ServiceOutcome, SummaryRow } from '@/contract/records/eServicePayment';
import type { Numeric } from '@/contract/records/values';
import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { toFullDate } from '@/core/values/dates';
import { getFormattedPesos, getRoundedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { outcomeTexts as texts } from '@/eservices/outcomeTexts';
import { isSMS, isVoucherBiller } from './billForm';
import { shownMobile } from './customerNumber';

/** The code that the services expect for each way to pay. */
export const paymentModes: Readonly<Record<string, string>> = {
  [PAYMENT_MODES.TOKARA]: paymentModeCodes.TOKARA,
  [PAYMENT_MODES.LEDRA]: paymentModeCodes.LEDRA,
  [PAYMENT_MODES.LEDRA_INSTALLMENTS]: paymentModeCodes.LEDRA,
};

/** The name of a way to pay, as the owner knows it. */
export const getPaymentMode = (mode: string = '') => {
  const code = paymentModes[mode] ?? mode;
  if (code === paymentModeCodes.LEDRA) return productNames.Ledra;
  return code === paymentModeCodes.TOKARA ? productNames.BrivoWallet : mode;
};

const method = (mode?: string): SummaryRow => ({
  header: texts.PAYMENT_METHOD,
  message: getPaymentMode(mode),
  isCollapsible: true,
});
const today = (): SummaryRow => ({ header: appStrings.DATE, message: toFullDate(new Date()), isCollapsible: true });

interface LoadSummary {
  sku?: string;
  /** The customer's number or account, formatted for the owner. */
  customer: string;
  /** True for products other than load, such as game codes. */
  isOther?: boolean;
  promoRebate?: Numeric;
  totalAmount?: Numeric;
  paymentMode?: string;
}

export const getTelcoStatusTexts = (load: LoadSummary): SummaryRow[] => [
  { header: load.isOther ? texts.PRODUCT : appStrings.LOAD, message: load.sku ?? '' },
  { header: texts.SENDING_TO, message: load.customer },
  { header: appStrings.AMOUNT, message: getFormattedPesos(load.totalAmount) },
  method(load.paymentMode),
  today(),
  ...(toNumber(load.promoRebate) > 0
    ? [{ header: texts.PROMO_REBATE, message: getRoundedPrice(load.promoRebate), appendTokara: true }]
    : []),
];

interface DigitalSummary {
  product?: string;
  /** The code that the customer gets. */
  code?: string;
  totalAmount?: Numeric;
  paymentMode?: string;
}

export const getDigitalStatusTexts = ({ product = '', code, ...paid }: DigitalSummary): SummaryRow[] => [
  { header: texts.PRODUCT, message: product },
  ...(code ? [{ header: texts.CODE, message: code }] : []),
  { header: appStrings.AMOUNT, message: getFormattedPesos(paid.totalAmount) },
  method(paid.paymentMode),
  today(),
];

interface CashInSummary {
  statusInfo: ServiceOutcome;
  provider?: string;
  paymentMode?: string;
}

export const getWalletStatusTexts = ({ statusInfo, provider = '', paymentMode }: CashInSummary): SummaryRow[] => [
  { header: texts.E_WALLET, message: provider },
  { header: texts.SENDING_TO, message: shownMobile(statusInfo.customer_number) },
  { header: appStrings.AMOUNT, message: getFormattedPesos(statusInfo.amount) },
  method(paymentMode),
  today(),
];

interface BillSummary {
  comms_options?: readonly SentReceipt[];
  totalAmount?: Numeric;
  paymentMode?: string;
  provider?: string;
  processingFee?: Numeric;
  category?: string;
}

export const getBillsStatusTexts = (bill: BillSummary): SummaryRow[] => [
  { header: texts.BILLER, message: bill.provider ?? '' },
  { header: appStrings.AMOUNT, message: getFormattedPesos(bill.totalAmount) },
  ...(bill.comms_options ?? []).map(({ comms_type, value = '' }) => ({
    header: isVoucherBiller(bill.category) ? texts.VOUCHER_SENT_TO : texts.RECEIPT_SENT_TO,
    message: isSMS(comms_type) ? shownMobile(value) : value,
  })),
  { header: appStrings.PROCESSING_FEE, message: getFormattedPesos(bill.processingFee), isCollapsible: true },
  method(bill.paymentMode),
  { ...today(), header: texts.PROCESSED_ON },
];

export const getRemittanceStatusTexts = ({ rebate, mobileNumber, code }: ServiceOutcome): SummaryRow[] => [
  ...(code ? [{ header: appStrings.REFERENCE_NUMBER, message: code }] : []),
  ...(mobileNumber ? [{ header: texts.CUSTOMER_NUMBER, message: shownMobile(mobileNumber) }] : []),
  { header: texts.PROCESSED_ON, message: toFullDate(new Date()) },
  ...(toNumber(rebate) > 0 ? [{ header: texts.UPCOMING_REBATE, message: getFormattedPesos(rebate) }] : []),
];
