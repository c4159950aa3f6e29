import { useSelector } from 'react-redux';
import { vouchersSlice } from './vouchersSlice';

/** True until the first answer about promotions has come. */
export const useAreDealsLoading = () => {
  const isDone = useSelector(vouchersSlice.selectors.isDoneFetching);
  const isLoading = useSelector(vouchersSlice.selectors.vouchersLoading);
  return isLoading && !isDone;
};
