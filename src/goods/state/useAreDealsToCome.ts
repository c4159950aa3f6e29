import { useSelector } from 'react-redux';
import { vouchersSlice } from './vouchersSlice';

/** The first answer about promotions is still out. */
export const useAreDealsToCome = () => {
  const isDone = useSelector(vouchersSlice.selectors.isDoneFetching);
  const isLoading = useSelector(vouchersSlice.selectors.vouchersLoading);
  return isLoading && !isDone;
};
