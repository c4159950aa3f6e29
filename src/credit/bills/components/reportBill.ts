import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { CreditTransactionRecord, LedraBillRecord } from '@/contract/records/credit';
import { navigate } from '@/core/navigation';

/** Leads to what can be reported about a bill. Without its transactions they are loaded there. */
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
