import { useCallback } from 'react';
import type { PromotionRecord } from '@/contract/records/voucher';
import { dispatch } from '@/core/store';
import { updateVouchersState } from '@/vouchers/state/vouchersSlice';

/** Puts the promotions that hold now into the state, with the vouchers made from them. An empty list ends the earlier ones. */
export const useAsyncDispatchVouchers = () => {
  const dispatchVouchers = useCallback((promotions: readonly PromotionRecord[]) => {
    dispatch(updateVouchersState({ promotions, isDoneFetching: true, vouchersLoading: false }));
  }, []);
  return { dispatchVouchers };
};
