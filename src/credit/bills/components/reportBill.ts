import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { CreditTransactionRecord, LedraBillRecord } from '@/contract/records/credit';
import { navigate } from '@/core/navigation';

/** Lets the owner report a problem with a bill. If the bill's transactions aren't given, the next screen loads them. */
export const reportBill = (
  { id }: LedraBillRecord,
  current_screen_name: string,
  billBreakdownList?: readonly CreditTransactionRecord[],
) => {
  click_button({ parameters: { 'Button Name': ButtonNames.REPORT_ISSUE, current_screen_name } });
  navigate('MyLedraStack', {
    screen: 'LedraReportIssues',
    params: { creditInfoId: id, previousScreenName: current_screen_name, billBreakdownList },
  });
};
