import { dispatch, read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { resultOrTimeout } from '@/platform/device/idle';
import { useCaller } from '@/services/requests/useCaller';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';

/**
 * Waits for the deals before it runs `openOrder`. If they take too long, the order opens without them, and
 * `DealsMissing` tells the owner that the deals are missing.
 */
export const useWaitForDeals = (openOrder: () => unknown) => {
  // Run the latest `openOrder`, because the owner may change the cart while the deals load.
  const caller = useCaller({ openOrder });
  const { pending, waitFor } = usePending();
  const openAfterDeals = () => {
    if (read(vouchersSlice.selectors.isDoneFetching)) return openOrder();
    return waitFor('deals', async (isAwaited) => {
      const areLoaded = await resultOrTimeout(loadPromotions());
      if (!areLoaded) dispatch(updateVouchersState({ vouchersLoading: false }));
      if (isAwaited()) caller.callbacks.openOrder();
    });
  };
  return { areDealsAwaited: pending !== '', openAfterDeals };
};
