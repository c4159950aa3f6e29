import { useSelector } from 'react-redux';
import { UserContext } from '@/account/state/userContext';
import { LedraServiceTypes } from '@/contract/credit';
import { useShared } from '@/core/sharedContext';
import { toNumber } from '@/core/values/numbers';
import { getCreditServiceOptionsByKey } from '@/credit/rules/creditLines';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';

/** What an e-service can be paid with: the store's coins, and the credit line of that service. */
export const useWalletBalance = (creditServiceKey?: string) => {
  const points = useShared(UserContext, ({ profileDetails }) => profileDetails.points);
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const [storeCreditDetails] = getCreditServiceOptionsByKey(
    creditServices,
    creditServiceKey,
    LedraServiceTypes.SERVICE_GROUP,
  );
  return { tokara: toNumber(points), storeCreditDetails };
};
