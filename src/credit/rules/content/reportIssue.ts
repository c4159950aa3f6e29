import { issueTypes } from '@/contract/credit';
import { FormFieldType } from '@/contract/eServices';
import { appStrings } from '@/core/appStrings';
import { reportTexts as texts } from '@/credit/reportTexts';
import { type LedraIconKey, ledraIcons } from '@/credit/rules/ledraIcons';

interface ReportField {
  /** The form stores the field's value under this key. */
  name: string;
  label: string;
  icon?: LedraIconKey;
}

interface ReportResult {
  screenName: string;
  category: string;
  title: string;
  content: string;
  primaryButton: string;
  secondaryButton: string;
}

const formFields: readonly ReportField[] = [
  { name: FormFieldType.AMOUNT, label: texts.AMOUNT_PAID, icon: ledraIcons.PESO_SIGN },
  { name: 'shipper_name', label: texts.SHIPPER_NAME },
  { name: FormFieldType.DATE, label: texts.DATE_OF_PAYMENT, icon: ledraIcons.CALENDAR },
];

const leave = (isFromSummary: boolean) => (isFromSummary ? texts.BACK_TO_BILL : appStrings.GO_BACK_SMALL);

export const LedraReportIssue = {
  header: appStrings.REPORT_AN_ISSUE,
  title: texts.WHAT_IS_WRONG,
  loadingMessage: appStrings.LOADING_MESSAGE,
  issueTypes,
  details: { title: texts.TELL_US_MORE, content: texts.DETAILS_HELP, formFields },
  transactions: { title: texts.PICK_TRANSACTIONS },
  success: (refId: string, isFromSummary: boolean): ReportResult => ({
    screenName: 'ReportIssueSuccess',
    category: 'successful',
    title: texts.RECEIVED,
    content: `${refId && `${texts.TICKET} #${refId}. `}${isFromSummary ? texts.WILL_CHECK_BILL : texts.WILL_CHECK}`,
    primaryButton: leave(isFromSummary),
    secondaryButton: '',
  }),
  failure: (isFromSummary: boolean, message: string): ReportResult => ({
    screenName: 'ReportIssueFailure',
    category: 'failed',
    title: texts.NOT_SENT,
    content: message || texts.NOT_SENT_CONTENT,
    primaryButton: appStrings.TRY_AGAIN,
    secondaryButton: leave(isFromSummary),
  }),
};
