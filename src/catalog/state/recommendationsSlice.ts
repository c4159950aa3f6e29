import type { RecommendationRecord } from '@/contract/records/recommendation';
import { stateSlice } from '@/core/state/stateSlice';

const initialState = { recommendations: [] as readonly RecommendationRecord[], loading: true };

export const recommendationsSlice = stateSlice('recommendationsReducer', initialState, (merge) => ({
  changeRecommendations: merge,
}));

export const { changeRecommendations } = recommendationsSlice.actions;
