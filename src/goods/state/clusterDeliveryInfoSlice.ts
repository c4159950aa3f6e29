import type { EarliestDeliveryDate } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { stateSlice } from '@/core/state/stateSlice';

interface ClusterDeliveryInfoState {
  /** The weekdays on which the store's area gets deliveries. 1 is Monday and 7 is Sunday. */
  cluster_delivery_days: readonly number[];
  /** The time until which the owner can order for tomorrow, for example "16:00". "00:00" means the usual time. */
  cutOffTime: string;
  deliveryDates: Readonly<Record<string, readonly DeliveryDate[]>>;
  earliestDeliveryDates: readonly EarliestDeliveryDate[];
}

const initialState: ClusterDeliveryInfoState = {
  cluster_delivery_days: [],
  cutOffTime: '00:00',
  deliveryDates: {},
  earliestDeliveryDates: [],
};

export const clusterDeliveryInfoSlice = stateSlice('clusterDeliveryInfo', initialState, () => ({
  setClusterDeliveryDays: (state, cluster_delivery_days: readonly number[]) => ({ ...state, cluster_delivery_days }),
  setCutoffTime: (state, cutOffTime: string) => ({ ...state, cutOffTime }),
  setDeliveryDates: (
    state,
    { merchantId, deliveryDates }: { merchantId: string; deliveryDates: readonly DeliveryDate[] },
  ) => ({ ...state, deliveryDates: { ...state.deliveryDates, [merchantId]: deliveryDates } }),
  setEarliestDeliveryDates: (state, earliestDeliveryDates: readonly EarliestDeliveryDate[]) => ({
    ...state,
    earliestDeliveryDates,
  }),
}));

export const { setClusterDeliveryDays, setCutoffTime, setDeliveryDates, setEarliestDeliveryDates } =
  clusterDeliveryInfoSlice.actions;
