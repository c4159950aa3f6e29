import { getCurrentTime } from '@/analytics/timing';
import { coinGroups } from '@/contract/coins';
import { push } from '@/core/navigation';
import { TokaraTransactionFilters } from '@/wallet/coins/rules/tokaraHistoryConstants';

/**
 * Opens the list of payments by the store's code. `push` keeps the open screen below, so the back button returns there.
 */
export const openQrPayments = (previousScreenName: string) =>
  push('TokaraStack', {
    screen: 'TokaraHistory',
    params: {
      previousScreenName,
      ttiTimeStart: getCurrentTime(),
      transactionFilter: TokaraTransactionFilters.find(({ productName }) => productName === coinGroups.qr),
    },
  });
