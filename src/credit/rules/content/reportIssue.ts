import { issueTypes } from '@/contract/credit';
import { appStrings } from '@/core/appStrings';
import { reportTexts as texts } from '@/credit/reportTexts';
import { reportFields } from './reportFields';

interface ReportResult {
  screenName: string;
  category: string;
  title: string;
  content: string;
  primaryButton: string;
  secondaryButton: string;
}

const leave = (isFromSummary: boolean) => (isFromSummary ? texts.BACK_TO_BILL : appStrings.BUMALIK);

/** What the screens say on which something about a bill is reported. */
export const LedraReportIssue = {
  header: texts.REPORT_AN_ISSUE,
  title: texts.WHAT_IS_WRONG,
  loadingMessage: texts.LOADING,
  issueTypes,
  details: { title: texts.TELL_US_MORE, content: texts.DETAILS_HELP, formFields: reportFields },
  transactions: { title: texts.PICK_TRANSACTIONS },
  success: (refId: string, isFromSummary: boolean): ReportResult => ({
    screenName: 'ReportIssueSuccess',
    category: 'successful',
    title: texts.RECEIVED,
    content: `${texts.TICKET} #${refId}. ${isFromSummary ? texts.WILL_CHECK_BILL : texts.WILL_CHECK}`,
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
