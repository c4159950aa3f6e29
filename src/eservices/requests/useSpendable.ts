import { entryOf } from '@/eservices/rules/eServiceMerchantData';
import { useWalletBalance } from '@/wallet/requests/useWalletBalance';

/**
 * The most that the store can pay for a service at once: by its coins, or by the credit line of that service. While
 * its coins aren't known, nothing is too much: the service decides.
 */
export const useSpendable = (eServiceType = '') => {
  const { coins, credit } = useWalletBalance(entryOf(eServiceType).CREDIT_SERVICE_KEY);
  return coins === undefined ? Number.POSITIVE_INFINITY : Math.max(coins, credit);
};
