import { navigate } from '@/core/navigation';
import type { DisputedEntry } from '@/wallet/routes';

/** Lets the owner report a wrong entry of the coin history. If the owner has already reported it, that report opens. */
export const openCoinReport = (selectedItem: DisputedEntry, previousScreenName: string) => {
  const { ticketId } = selectedItem;
  if (ticketId) {
    const params = { isError: false, refId: ticketId, previousScreenName };
    navigate('TokaraStack', { screen: 'ReportIssueStates', params });
  } else navigate('TokaraStack', { screen: 'ReportIssues', params: { selectedItem, previousScreenName } });
};
