import { useEffect } from 'react';
import type { Screens } from '@/core/routes';
import { read } from '@/core/state/store';
import { isTOCRebatePromo } from '@/goods/rules/deals/kinds';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { rewardOrder, withdrawDeals } from './afterOrder';
import { reportOrder } from './orderReport';

const usedDeals = ({ promosRevaluation }: Screens['OrderSuccess']) => {
  const used = promosRevaluation?.updatedPromos?.filter(({ valid }) => valid).map(({ promotion_id }) => promotion_id);
  return read(vouchersSlice.selectors.skuAndTocVouchers).flatMap((voucher) =>
    isTOCRebatePromo(voucher) && used?.includes(String(voucher.promotion_id)) ? String(voucher.promotion_id) : [],
  );
};

/**
 * When the success screen opens, this reports the order, removes its used deals and offers the reward. For orders of
 * several suppliers, it only offers the reward, because `recordOrders` does the rest.
 */
export const useOrderFollowUp = (order: Screens['OrderSuccess'], hasRider: boolean) => {
  useEffect(() => {
    if (!order.orderPayload) {
      reportOrder(order);
      if (order.isZentaro) withdrawDeals(usedDeals(order));
    }
    rewardOrder(hasRider);
  }, []);
};
