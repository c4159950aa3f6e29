import { useSelector } from 'react-redux';
import { useAreDealsLoading } from './useAreDealsLoading';
import { vouchersSlice } from './vouchersSlice';

/** Says if the first answer about promotions is loading, has loaded or has failed. */
export const usePromotionsStatus = (): 'loading' | 'failed' | 'loaded' => {
  const isDone = useSelector(vouchersSlice.selectors.isDoneFetching);
  const areToCome = useAreDealsLoading();
  if (isDone) return 'loaded';
  return areToCome ? 'loading' : 'failed';
};
