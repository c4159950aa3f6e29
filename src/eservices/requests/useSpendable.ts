import { entryOf } from '@/eservices/rules/eServiceMerchantData';
import { useWalletBalance } from '@/wallet/requests/useWalletBalance';

/**
 * The most that the store can pay for a service, with coins or with the service's credit line. While the app doesn't
 * know the coins, it sets no limit, because the service checks the balance.
 */
export const useSpendable = (eServiceType = '') => {
  const { coins, credit } = useWalletBalance(entryOf(eServiceType).CREDIT_SERVICE_KEY);
  return coins === undefined ? Number.POSITIVE_INFINITY : Math.max(coins, credit);
};
