import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { LATE_FEE_SERVICE_NAME, LedraCreditTypes } from '@/contract/credit';
import { iconNames } from '@/contract/names/iconNames';
import type { CreditServiceOption, CreditTransactionRecord, ExpectedBillingDate } from '@/contract/records/credit';
import type { Numeric } from '@/contract/records/values';
import { appStrings } from '@/core/appStrings';
import { formatDate, getDayOfTheWeek, toFullDate } from '@/core/values/dates';
import { billTexts } from '@/credit/billTexts';
import { texts } from '@/credit/texts';
import { getRegularIcon, getSolidIcon } from '@/ui/icons/iconFamilies';
import type { Palette } from '@/ui/theme/palette';
import { daysUntilDue } from './days';

interface BillRow {
  id?: Numeric;
  isInstallment?: boolean;
  /** True if the bill is for a purchase that hasn't been split into installments yet. */
  isProcessing?: boolean;
  isOverDue?: boolean;
}

/** The texts and the icon in the row of a bill. */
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
  /** True also for bills that are due today. */
  isOverDue: boolean;
  isProcessing: boolean;
  /** The title is the beginning of a heading, such as "Due on". The due date follows, unless `isProcessing` is true. */
  header: { title: string; color: string };
  icon?: { iconName: string; color: string };
}

/** The heading above bills that are due on the same day, or above purchases that aren't split into installments yet. */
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
  // Some services send the current bill without a due date.
  if (Number.isNaN(days)) return { isOverDue: false, ...head(billTexts.NOT_YET_DUE) };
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

/**
 * The date when the store would have to pay back a purchase that uses this credit option. If a date has no
 * `credit_service_option_id`, its name shows which option it belongs to.
 */
export const getBillingDateByServiceId = (
  dates: readonly ExpectedBillingDate[] = [],
  optionId?: Numeric,
  option: Partial<CreditServiceOption> = {},
) =>
  dates.find(({ credit_service_option_id: id, display_name }) =>
    id === undefined ? display_name && display_name === option.display_name : String(id) === String(optionId),
  );

/** The heading above the transactions of one day. */
interface TransactionsDay {
  id: string;
  date: string;
  day: string;
}

/** Groups the transactions by day. Transactions without a date are left out. */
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
