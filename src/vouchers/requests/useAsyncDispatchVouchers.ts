import { useCallback } from 'react';
import type { PromotionRecord } from '@/contract/records/voucher';
import { dispatch } from '@/core/store';
import { updateVouchersState } from '@/vouchers/state/vouchersSlice';

interface Promotions {
  /** All that were fetched. None end the earlier ones. */
  promotions: readonly PromotionRecord[];
}

/** Puts the promotions that hold now into the state, with the vouchers made from them. */
export const useAsyncDispatchVouchers = (_: { isGetRecommendations?: boolean } = {}) => {
  const dispatchVouchers = useCallback(({ promotions }: Promotions) => {
    dispatch(updateVouchersState({ promotions, isDoneFetching: true, vouchersLoading: false }));
  }, []);
  return { dispatchVouchers };
};
