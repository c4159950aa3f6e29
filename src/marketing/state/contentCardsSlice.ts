import type { ContentCardRecord } from '@/contract/records/marketingTool';
import { stateSlice } from '@/core/state/stateSlice';

interface ContentCardsState {
  /** All cards that aren't in the two lists below, such as price changes, flash sales and early-morning deals. */
  contentCards: readonly ContentCardRecord[];
  configContentCards: readonly ContentCardRecord[];
  supplierContentCards: readonly ContentCardRecord[] | undefined;
  isDataFetchedAlready: boolean;
}

const initialState: ContentCardsState = {
  contentCards: [],
  configContentCards: [],
  supplierContentCards: undefined,
  isDataFetchedAlready: false,
};

export const contentCardsSlice = stateSlice('contentCardsReducer', initialState, (merge) => ({
  changeContentCards: merge,
}));

export const { changeContentCards } = contentCardsSlice.actions;
