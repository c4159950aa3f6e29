import { SPIN_TRIGGERS } from '@/contract/missions';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/state/store';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { changeOrders } from '@/orders/state/ordersSlice';
import { findWheel } from '@/rewards/rules/missionTests';
import { updateActiveSpinMission } from '@/rewards/state/activeSpinMissionSlice';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { shipperTopUpVisibility } from '@/rewards/state/shipperTopUpVisibilitySlice';
import { dispatchVouchers } from '@/vouchers/requests/useAsyncDispatchVouchers';

/**
 * Call it with the deals that an order has used. It removes them from the app's list at once, without waiting for a new
 * list from the service.
 */
export const withdrawDeals = (promotionIds: readonly (string | undefined)[]) => {
  const promotions = read(vouchersSlice.selectors.promotions);
  const left = promotions?.filter(({ id }) => !promotionIds.includes(String(id)));
  if (left && left.length < (promotions?.length ?? 0)) dispatchVouchers({ promotions: left });
};

/** Offers coins that the owner can buy from the rider. If the order has earned a prize wheel, the wheel opens first. */
export const rewardOrder = (hasRider: boolean) => {
  const lastOrderPlacedAt = new Date().toISOString();
  keyValueStore.set(storageKeys.LAST_PLACED_ORDER_ISO, lastOrderPlacedAt);
  dispatch(changeOrders({ lastOrderPlacedAt }));
  const mission = findWheel(read(missionsSlice.selectors.missions), SPIN_TRIGGERS.PLACE_ORDER);
  if (mission) dispatch(updateActiveSpinMission({ mission, isTopupEnabled: hasRider }));
  else dispatch(shipperTopUpVisibility(true));
};
