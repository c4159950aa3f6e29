import type { ProductRecord } from '@/contract/records/product';
import { stateSlice } from '@/core/state/stateSlice';

interface SuperDealsState {
  superDeals: readonly ProductRecord[];
  superDealsLoading: boolean;
}

const initialState: SuperDealsState = { superDeals: [], superDealsLoading: true };

export const superDealsSlice = stateSlice('superDealsReducer', initialState, (merge) => ({
  superDeals: merge,
}));

export const { superDeals } = superDealsSlice.actions;
