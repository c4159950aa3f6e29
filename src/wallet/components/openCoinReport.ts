import { navigate } from '@/core/navigation';
import type { DisputedEntry } from '@/wallet/routes';

/** Lets an owner report that coins came or went wrongly; a report that is there already is shown. */
export const openCoinReport = (selectedItem: DisputedEntry, previousScreenName: string) => {
  const { ticketId } = selectedItem;
  if (ticketId) {
    const params = { isError: false, refId: ticketId, previousScreenName };
    navigate('TokaraStack', { screen: 'ReportIssueStates', params });
  } else navigate('TokaraStack', { screen: 'ReportIssues', params: { selectedItem, previousScreenName } });
};
