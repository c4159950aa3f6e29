import { useEffect } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { view_my_order_details } from '@/analytics/events/orders';
import type { ParcelRecord } from '@/contract/records/order';

/** Reports that the owner looks at an order, once for each state of the order. */
export const useViewMyOrderDetails = (parcels: readonly ParcelRecord[], current_screen_category = '') => {
  const { runViewOrderDetails } = view_my_order_details();
  const report = useEffectEvent(() => {
    const { merchant_id, reference_id: order_id, status: order_status } = parcels[0] ?? {};
    runViewOrderDetails({ merchant_id, order_id, order_status, current_screen_category });
  });
  useEffect(() => {
    if (current_screen_category) report();
  }, [current_screen_category]);
};
