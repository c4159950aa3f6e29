import { dispatch, read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { resultOrTimeout } from '@/platform/device/idle';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';

/**
 * Waits for the deals before an order opens. If they take too long, the order opens without them, and `DealsMissing`
 * tells the owner.
 */
export const useWaitForDeals = () => {
  const { pending, waitFor } = usePending();
  const afterDealsLoaded = (goOn: () => unknown) => {
    if (read(vouchersSlice.selectors.isDoneFetching)) return goOn();
    return waitFor('deals', async (isAwaited) => {
      const areLoaded = await resultOrTimeout(loadPromotions());
      if (!areLoaded) dispatch(updateVouchersState({ vouchersLoading: false }));
      if (isAwaited()) goOn();
    });
  };
  return { areDealsAwaited: pending !== '', afterDealsLoaded };
};
