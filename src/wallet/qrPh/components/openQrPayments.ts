import { getCurrentTime } from '@/analytics/timing';
import { coinGroups } from '@/contract/coins';
import { push } from '@/core/navigation';
import { TokaraTransactionFilters } from '@/wallet/coins/rules/tokaraHistoryConstants';

/** The coins that customers have paid by the store's code, over whatever is open: the way back leads to the code. */
export const openQrPayments = (previousScreenName: string) =>
  push('TokaraStack', {
    screen: 'TokaraHistory',
    params: {
      previousScreenName,
      ttiTimeStart: getCurrentTime(),
      transactionFilter: TokaraTransactionFilters.find(({ productName }) => productName === coinGroups.qr),
    },
  });
