import { read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { endOf } from '@/platform/device/idle';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';

/** Leads to an order once its deals are known. If they can't be had soon, it goes on without, and `DealsMissing` says so. */
export const useDealsFirst = () => {
  const { pending, waitFor } = usePending();
  const dealsFirst = (goOn: () => unknown) => {
    if (read(vouchersSlice.selectors.isDoneFetching)) return goOn();
    return waitFor('deals', async (isAwaited) => {
      await endOf(loadPromotions());
      if (isAwaited()) goOn();
    });
  };
  return { areDealsAwaited: pending !== '', dealsFirst };
};
