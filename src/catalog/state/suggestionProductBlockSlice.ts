import type { MerchantNudge, ProductBlockRecord } from '@/contract/records/suggestion';
import { stateSlice } from '@/core/stateSlice';

const initialState = { productBlock: {} as ProductBlockRecord, merchantNudge: {} as MerchantNudge };

export const suggestionProductBlockSlice = stateSlice('suggestionBlock', initialState, (merge) => ({
  updateSuggestionBlock: merge,
}));

export const { updateSuggestionBlock } = suggestionProductBlockSlice.actions;
