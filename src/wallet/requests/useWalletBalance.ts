import { useSelector } from 'react-redux';
import { creditOffer, usableCredit } from '@/credit/rules/creditOffer';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { useCoins } from './useCoins';

/** The money that can pay for an e-service: the store's coins and the credit line of that service. */
export const useWalletBalance = (creditServiceKey?: string) => {
  const { coins } = useCoins();
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const credit = usableCredit(creditOffer({ creditServices, creditServiceKey, amount: 0 }));
  return { coins, credit };
};
