import type { ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { LedraBillRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { sum } from '@/core/values/numbers';
import { lineTexts as texts } from '@/credit/lineTexts';
import { texts as creditTexts } from '@/credit/texts';
import type { Palette } from '@/ui/theme/palette';
import { isPermanentlyBlocked } from './creditStates';
import { daysUntilDue } from './days';

/** The states of the store's whole debt. */
export const PAYMENT_STATE = {
  NO_OUTSTANDING_PAYMENT: 'NO_OUTSTANDING_PAYMENT',
  DUE_IN_NEXT_7_DAYS: 'DUE_IN_NEXT_7_DAYS',
  DUE_TOMORROW: 'DUE_TOMORROW',
  DUE_TODAY: 'DUE_TODAY',
  WITH_OVERDUE: 'WITH_OVERDUE',
  PERMANENTLY_BLOCKED_WITH_OUTSTANDING_BALANCE: 'PERMANENTLY_BLOCKED_WITH_OUTSTANDING_BALANCE',
  PERMANENTLY_BLOCKED_WITHOUT_OUTSTANDING_BALANCE: 'PERMANENTLY_BLOCKED_WITHOUT_OUTSTANDING_BALANCE',
} as const;
type PaymentState = keyof typeof PAYMENT_STATE;

const {
  NO_OUTSTANDING_PAYMENT,
  DUE_IN_NEXT_7_DAYS,
  DUE_TOMORROW,
  DUE_TODAY,
  WITH_OVERDUE,
  PERMANENTLY_BLOCKED_WITH_OUTSTANDING_BALANCE,
  PERMANENTLY_BLOCKED_WITHOUT_OUTSTANDING_BALANCE,
} = PAYMENT_STATE;

const is = (state: PaymentState) => (status?: string) => status === state;
export const isNoOutStandingPayment = is(NO_OUTSTANDING_PAYMENT);
export const isDueInNext7Days = is(DUE_IN_NEXT_7_DAYS);
export const isDueTomorrow = is(DUE_TOMORROW);
/** @public */
export const isDueToday = is(DUE_TODAY);
export const isBlockedWithoutOutstandingBalance = is(PERMANENTLY_BLOCKED_WITHOUT_OUTSTANDING_BALANCE);

export const isWithOverdue = (status: string | undefined, hasOverdueBill: boolean) =>
  status === WITH_OVERDUE || (status === PERMANENTLY_BLOCKED_WITH_OUTSTANDING_BALANCE && hasOverdueBill);

/** True for today and the next six days. */
const isWithinAWeek = (days: number) => days >= 0 && days < 7;

export const getPaymentStatus = (kyc: number, unpaid: number, overdue: number, nextDueDate: string): PaymentState => {
  if (isPermanentlyBlocked(kyc)) {
    return unpaid > 0 || overdue > 0
      ? PERMANENTLY_BLOCKED_WITH_OUTSTANDING_BALANCE
      : PERMANENTLY_BLOCKED_WITHOUT_OUTSTANDING_BALANCE;
  }
  if (overdue > 0) return WITH_OVERDUE;
  if (unpaid <= 0 || !nextDueDate.trim()) return NO_OUTSTANDING_PAYMENT;
  const days = daysUntilDue(nextDueDate);
  if (days === 0) return DUE_TODAY;
  if (days === 1) return DUE_TOMORROW;
  return isWithinAWeek(days) ? DUE_IN_NEXT_7_DAYS : NO_OUTSTANDING_PAYMENT;
};

const belongs: Readonly<Partial<Record<string, (days: number) => boolean>>> = {
  DUE_TODAY: (days) => days === 0,
  DUE_TOMORROW: (days) => days === 1,
  DUE_IN_NEXT_7_DAYS: isWithinAWeek,
  WITH_OVERDUE: (days) => days < 0,
};

/** The sum of the bills that belong to a payment state. `DUE_TODAY` counts only the bills that are due today. */
export const getTotalAmountDue = (bills: readonly LedraBillRecord[] = [], status = '') =>
  sum(
    bills
      .filter(({ due_date }) => belongs[status]?.(daysUntilDue(due_date)) ?? true)
      .map(({ total_loan_amount }) => total_loan_amount),
  );

export const getPlainColors = ({ surface }: Palette) => [surface, surface];
export const getNotOverdueColors = ({ accentDark, accentBase }: Palette) => [accentDark, accentBase];
export const getOverdueColors = ({ negativeDark, negativeBase }: Palette) => [negativeDark, negativeBase];

const cards = {
  plain: { paddingVertical: 8, paddingHorizontal: 14 },
  small: { padding: 14 },
  medium: { paddingVertical: 16, paddingHorizontal: 14 },
  large: { paddingVertical: 24, paddingHorizontal: 14 },
} satisfies Record<string, ViewStyle>;

interface PaymentLook {
  header: { label: string; subLabel?: string; icon?: string };
  button?: { label: string };
  customStyle: { linearGradientColors: readonly string[]; container: ViewStyle };
}

/** The texts and the look of the card for a payment state. */
export const getPaymentStateData = (status: string | undefined, theme: Palette): PaymentLook | undefined => {
  const [view, pay] = [{ label: texts.VIEW_BILLS }, { label: creditTexts.LEDRA_PAY_BILL_NOW }];
  const notOverdue = getNotOverdueColors(theme);
  const overdue = getOverdueColors(theme);
  const looks: Readonly<Record<string, PaymentLook>> = {
    [NO_OUTSTANDING_PAYMENT]: {
      header: { label: appStrings.BORROW },
      button: view,
      customStyle: { linearGradientColors: getPlainColors(theme), container: cards.plain },
    },
    [DUE_IN_NEXT_7_DAYS]: {
      header: { label: texts.DUE_IN_THE_NEXT_7_DAYS, icon: iconNames.BELL },
      button: view,
      customStyle: { linearGradientColors: notOverdue, container: cards.medium },
    },
    [DUE_TOMORROW]: {
      header: {
        label: texts.PAYMENT_DUE_TOMORROW,
        subLabel: texts.PAY_TO_CONTINUE_USING_YOUR_CREDIT,
        icon: iconNames.BELL,
      },
      button: pay,
      customStyle: { linearGradientColors: notOverdue, container: cards.large },
    },
    [DUE_TODAY]: {
      header: {
        label: texts.PAYMENT_DUE_TODAY,
        subLabel: texts.PAY_TO_CONTINUE_USING_YOUR_CREDIT,
        icon: iconNames.BELL,
      },
      button: pay,
      customStyle: { linearGradientColors: overdue, container: cards.large },
    },
    [WITH_OVERDUE]: {
      header: {
        label: texts.YOU_HAVE_OVERDUE_PAYMENTS,
        subLabel: texts.PAY_TO_RESTORE_YOUR_CREDIT,
        icon: iconNames.CIRCLE_EXCLAMATION,
      },
      button: pay,
      customStyle: { linearGradientColors: overdue, container: cards.large },
    },
    [PERMANENTLY_BLOCKED_WITH_OUTSTANDING_BALANCE]: {
      header: {
        label: texts.ALL_CREDIT_LINES_HAVE_BEEN_DEACTIVATED,
        subLabel: texts.PAY_YOUR_OUTSTANDING_BALANCE,
        icon: iconNames.CIRCLE_EXCLAMATION,
      },
      button: pay,
      customStyle: { linearGradientColors: overdue, container: cards.large },
    },
    [PERMANENTLY_BLOCKED_WITHOUT_OUTSTANDING_BALANCE]: {
      header: { label: texts.ALL_CREDIT_LINES_HAVE_BEEN_DEACTIVATED, icon: iconNames.CIRCLE_EXCLAMATION },
      customStyle: { linearGradientColors: overdue, container: cards.small },
    },
  };
  return looks[status ?? ''];
};
