import { useSelector } from 'react-redux';
import { vouchersSlice } from './vouchersSlice';

/** True while the app still waits for the first answer about promotions. */
export const useAreDealsLoading = () => {
  const isDone = useSelector(vouchersSlice.selectors.isDoneFetching);
  const isLoading = useSelector(vouchersSlice.selectors.vouchersLoading);
  return isLoading && !isDone;
};
