import { getCurrentTime } from '@/analytics/timing';
import { coinGroups } from '@/contract/coins';
import { navigate } from '@/core/navigation';
import { TokaraTransactionFilters } from '@/wallet/coins/rules/tokaraHistoryConstants';

/** The coins that customers have paid by the store's code. */
export const openQrPayments = (previousScreenName: string) =>
  navigate('TokaraStack', {
    screen: 'TokaraHistory',
    params: {
      previousScreenName,
      ttiTimeStart: getCurrentTime(),
      transactionFilter: TokaraTransactionFilters.find(({ productName }) => productName === coinGroups.qr),
    },
  });
