import type { MerchantNudge, ProductBlockRecord } from '@/contract/records/suggestion';
import { stateSlice } from '@/core/state/stateSlice';

const initialState = {
  productBlock: {} as ProductBlockRecord,
  merchantNudge: {} as MerchantNudge,
  /** True until the first request for suggestions has ended. */
  loading: true,
};

export const suggestionProductBlockSlice = stateSlice('suggestionBlock', initialState, (merge) => ({
  updateSuggestionBlock: merge,
}));

export const { updateSuggestionBlock } = suggestionProductBlockSlice.actions;
