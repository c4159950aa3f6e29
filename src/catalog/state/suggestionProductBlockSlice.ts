import { stateSlice } from '@/core/stateSlice';

type Block = Readonly<Record<string, unknown>>;

const initialState = { productBlock: {} as Block, merchantNudge: {} as Block };

export const suggestionProductBlockSlice = stateSlice('suggestionBlock', initialState, (merge) => ({
  updateSuggestionBlock: merge,
}));

export const { updateSuggestionBlock } = suggestionProductBlockSlice.actions;
