import { useSelector } from 'react-redux';
import { UserContext } from '@/account/state/userContext';
import { useShared } from '@/core/sharedContext';
import { toNumber } from '@/core/values/numbers';
import { creditOffer, usableCredit } from '@/credit/rules/creditOffer';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';

/** What an e-service can be paid with: the store's coins, and the credit line of that service. */
export const useWalletBalance = (creditServiceKey?: string) => {
  const points = useShared(UserContext, ({ profileDetails }) => profileDetails.points);
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const credit = usableCredit(creditOffer({ creditServices, creditServiceKey, amount: 0 }));
  return { tokara: toNumber(points), credit };
};
