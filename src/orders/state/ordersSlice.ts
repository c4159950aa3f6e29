import type { OrderRecord } from '@/contract/records/order';
import { stateSlice } from '@/core/state/stateSlice';

const initialState = {
  orders: [] as readonly OrderRecord[],
  loading: true,
  /** ISO time of the last order. */
  lastOrderPlacedAt: '',
};

export const ordersSlice = stateSlice('ordersReducer', initialState, (merge) => ({ changeOrders: merge }));

export const { changeOrders } = ordersSlice.actions;
