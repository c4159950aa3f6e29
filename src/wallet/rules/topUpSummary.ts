import type { PaymentSummarySwitches } from '@/contract/records/topUp';
import { TOP_UP_STATUS } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { currencySign } from '@/core/settings/currency';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { sum, toNumber } from '@/core/values/numbers';
import { topUpTexts } from '@/wallet/topUpTexts';
import { getFormattedAmount, getTotalAmount } from './topUpAmounts';

const { DATE, PAYMENT_METHOD_CAPITAL, REFERENCE_NUMBER, TOTAL_AMOUNT_DUE_CAPITAL, TOTAL_PAYMENT } = appStrings;

const titles = {
  ...topUpTexts,
  DATE,
  PAYMENT_METHOD_CAPITAL,
  REFERENCE_NUMBER,
  TOTAL_PAYMENT_SMALL: TOTAL_PAYMENT,
  TOTAL_AMOUNT_DUE: TOTAL_AMOUNT_DUE_CAPITAL,
};

export interface SummaryRow {
  /** Identifies the row in every language. */
  key: keyof typeof titles;
  title: string;
  description: string;
  /** True for the total. */
  largeText?: boolean;
  noLine?: boolean;
}

const row = (key: SummaryRow['key'], description: unknown, look?: Partial<SummaryRow>): SummaryRow => ({
  key,
  title: String(titles[key]),
  description: String(description ?? ''),
  ...look,
});

/** Some answers have no reference number. Then this row is left out. */
const referenceRow = (reference?: string | number) => (reference ? [row('REFERENCE_NUMBER', reference)] : []);

interface OnlineTopUp {
  requestedAmount: number;
  status: string;
  paymentMethod?: string;
  referenceId?: string | number;
  serviceFee?: number;
  extraPaymentSummaryData?: PaymentSummarySwitches;
  roundDown?: boolean;
}

/** The summary of an online top-up. Some statuses have none. */
export const gettopupSummaryData = ({
  requestedAmount,
  status,
  paymentMethod = '',
  referenceId,
  serviceFee = 0,
  extraPaymentSummaryData: { showServiceFee = true, showDate = false, showTopUpAmount = true } = {},
  roundDown = false,
}: OnlineTopUp): SummaryRow[] | undefined => {
  if (!Object.values<string>(TOP_UP_STATUS).includes(status)) return undefined;
  return [
    ...(showDate ? [row('DATE', formatDate(new Date(), dateFormats.LL))] : []),
    row('PAYMENT_METHOD_CAPITAL', paymentMethod),
    ...referenceRow(referenceId),
    ...(showTopUpAmount ? [row('TOP_UP_AMOUNT', getFormattedAmount(requestedAmount))] : []),
    ...(showServiceFee ? [row('SERVICE_FEE', getFormattedAmount(serviceFee, roundDown))] : []),
    row('TOTAL_PAYMENT_SMALL', getTotalAmount(requestedAmount, serviceFee, roundDown), {
      largeText: true,
      noLine: true,
    }),
  ];
};

interface RiderTopUp {
  requestedAmount: number;
  /** For example "2027-01-05". */
  collectionDate?: string;
  collectionFee?: number;
  referenceNumber?: string;
  status?: string;
  isNewFlow?: boolean;
}

/** The summary of a request for a rider. */
export const getsummaryData = ({
  requestedAmount,
  collectionDate,
  collectionFee = 0,
  referenceNumber,
  status,
  isNewFlow = false,
}: RiderTopUp): SummaryRow[] => {
  if (isNewFlow) {
    return [
      row('TOP_UP_DATE', formatDate(collectionDate, dateFormats.mmmDdYyyy)),
      row('PAYMENT_METHOD_CAPITAL', titles.CASH),
      ...referenceRow(referenceNumber),
      row('TOP_UP_AMOUNT', getFormattedAmount(requestedAmount)),
      row('CONVENIENCE_FEE', getFormattedAmount(collectionFee)),
      row('TOTAL_AMOUNT_DUE', getTotalAmount(requestedAmount, collectionFee, true), { largeText: true }),
    ];
  }
  return [
    row('COLLECTION_DATE', formatDate(collectionDate, 'DD MMMM yyyy')),
    row('PAYMENT_METHOD_CAPITAL', titles.CASH),
    row('STATUS', status),
    row('TOP_UP_AMOUNT', `${currencySign} ${requestedAmount}`),
    row('CONVENIENCE_FEE', toNumber(collectionFee) > 0 ? `${currencySign} ${collectionFee}` : 'FREE'),
    row('TOTAL_AMOUNT_DUE', `${currencySign} ${sum([requestedAmount, collectionFee])}`, {
      largeText: true,
      noLine: true,
    }),
  ];
};
