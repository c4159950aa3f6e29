import type { ProductRecord } from '@/contract/records/product';
import { stateSlice } from '@/core/state/stateSlice';

interface SuperDealsState {
  superDeals: readonly ProductRecord[];
  superDealsLoading: boolean;
  newProducts: readonly ProductRecord[];
}

const initialState: SuperDealsState = { superDeals: [], superDealsLoading: true, newProducts: [] };

export const superDealsSlice = stateSlice('superDealsReducer', initialState, (merge) => ({
  superDeals: merge,
  newProducts: merge,
}));

export const { superDeals, newProducts } = superDealsSlice.actions;
