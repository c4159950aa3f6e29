import { getCurrentTime } from '@/analytics/timing';
import { coinGroups } from '@/contract/coins';
import { push } from '@/core/navigation';
import { TokaraTransactionFilters } from '@/wallet/coins/rules/tokaraHistoryConstants';

/**
 * Opens the list of payments by the store's QR code. With `push`, the back button returns to the screen that is open
 * now.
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
