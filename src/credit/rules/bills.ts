import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { LATE_FEE_SERVICE_NAME, LedraCreditTypes } from '@/contract/credit';
import { iconNames } from '@/contract/names/iconNames';
import type { CreditTransactionRecord, ExpectedBillingDate } from '@/contract/records/credit';
import type { Numeric } from '@/contract/records/values';
import { appStrings } from '@/core/appStrings';
import { formatDate, getDayOfTheWeek, toFullDate } from '@/core/values/dates';
import { texts } from '@/credit/texts';
import { getRegularIcon, getSolidIcon } from '@/ui/icons/iconFamilies';
import type { Palette } from '@/ui/theme/palette';
import { daysUntilDue } from './days';

interface BillRow {
  id?: Numeric;
  isInstallment?: boolean;
  /** It is still to be split into its parts. */
  isProcessing?: boolean;
  isOverDue?: boolean;
}

/** What the row of a bill shows, and what its button says. */
export const getBillDetails = ({ id, isInstallment, isProcessing, isOverDue }: BillRow) => {
  const name = isInstallment ? texts.INSTALLMENT_BILL : texts.BILL_CAPITAL;
  const content = isCurrentRunningBill(id) ? texts.CURRENT_BILL : `${name} #${id}`;
  return {
    icon: isProcessing ? getRegularIcon(iconNames.CIRCLE_INFO) : getSolidIcon(iconNames.CHEVRON_RIGHT),
    btnName: isOverDue ? texts.LEDRA_PAY_BILL_NOW : isProcessing ? texts.MORE_INFO : texts.VIEW_BILL,
    content: isProcessing ? texts.AMOUNT_TO_BE_SPLIT : content,
  };
};

export interface BillsHeader {
  /** Due today, too. */
  isOverDue: boolean;
  isProcessing: boolean;
  /** A date follows it, unless they are being processed. */
  header: { title: string; color: string };
  icon?: { iconName: string; color: string };
}

/** The head over bills that are due on one day, or that are still to be split. */
export const getBillsHeader = (group: string, { textHigh, textMid, negativeText }: Palette): BillsHeader => {
  if (group === LedraCreditTypes.INSTALLMENT) {
    return {
      isOverDue: false,
      isProcessing: true,
      header: { title: texts.INSTALLMENTS_BEING_PROCESSED, color: textMid },
      icon: { iconName: iconNames.ARROWS_ROTATE, color: textMid },
    };
  }
  const days = daysUntilDue(group);
  const head = (title: string, color = textHigh) => ({ isProcessing: false, header: { title, color } });
  if (days > 1) return { isOverDue: false, ...head(appStrings.DUE_ON) };
  if (days === 1) return { isOverDue: false, ...head(texts.DUE_TOMORROW_WITH_COMMA) };
  if (days === 0) return { isOverDue: true, ...head(texts.DUE_TODAY_WITH_COMMA, negativeText) };
  return {
    isOverDue: true,
    ...head(texts.OVERDUE_SINCE, negativeText),
    icon: { iconName: iconNames.CIRCLE_EXCLAMATION, color: negativeText },
  };
};

export const isLateFee = (serviceName?: string) => serviceName === LATE_FEE_SERVICE_NAME;

/** When a purchase by this option would have to be paid back. */
export const getBillingDateByServiceId = (dates: readonly ExpectedBillingDate[] = [], optionId?: Numeric) =>
  dates.find(({ credit_service_option_id }) => String(credit_service_option_id) === String(optionId));

/** The head over the transactions of one day. Its id is a text, theirs are numbers. */
interface TransactionsDay {
  id: string;
  date: string;
  day: string;
}

/** Transactions under the days on which they were made. Those without a date are left out. */
export const processTransactions = (
  transactions: readonly CreditTransactionRecord[] = [],
): (TransactionsDay | (CreditTransactionRecord & { date: string }))[] => {
  const days = new Map<string, (CreditTransactionRecord & { date: string })[]>();
  for (const transaction of transactions) {
    const date = transaction.transaction_date;
    if (!date) continue;
    const day = formatDate(date);
    days.set(day, [...(days.get(day) ?? []), { ...transaction, date }]);
  }
  return [...days].flatMap(([day, made]) => [
    { id: `${appStrings.DATE}-${day}`, date: toFullDate(day), day: getDayOfTheWeek(day) },
    ...made,
  ]);
};
