import { entryOf } from '@/eservices/rules/eServiceMerchantData';
import { useWalletBalance } from '@/wallet/requests/useWalletBalance';

/**
 * The most that the store can pay for a service, with coins or with the service's credit line. Until the app has loaded
 * the number of coins, there is no limit. The service checks the balance anyway.
 */
export const useSpendable = (eServiceType = '') => {
  const { coins, credit } = useWalletBalance(entryOf(eServiceType).CREDIT_SERVICE_KEY);
  return coins === undefined ? Number.POSITIVE_INFINITY : Math.max(coins, credit);
};
