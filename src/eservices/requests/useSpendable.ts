import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { useWalletBalance } from '@/wallet/requests/useWalletBalance';

/** The most that the store can pay for a service at once: by its coins, or by the credit line of that service. */
export const useSpendable = (eServiceType = '') => {
  const { tokara, credit } = useWalletBalance(Object(ESERVICE_MERCHANT_DATA)[eServiceType]?.CREDIT_SERVICE_KEY);
  return Math.max(tokara, credit);
};
