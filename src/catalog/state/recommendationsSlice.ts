import type { ProductRecord } from '@/contract/records/product';
import { stateSlice } from '@/core/stateSlice';

const initialState = { recommendations: [] as readonly ProductRecord[], loading: true };

export const recommendationsSlice = stateSlice('recommendationsReducer', initialState, (merge) => ({
  changeRecommendations: merge,
}));

export const { changeRecommendations } = recommendationsSlice.actions;
