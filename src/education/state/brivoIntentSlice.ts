import { stateSlice } from '@/core/state/stateSlice';

const initialState = {
  /** The thing that the owner wants to do first: "ESERV", "LEDRA", or empty if it isn't known yet. */
  brivoIntent: '',
  showIntentTooltip: false,
};

export const brivoIntentSlice = stateSlice('brivoIntentReducer', initialState, (merge) => ({ setBrivoIntent: merge }));

export const { setBrivoIntent } = brivoIntentSlice.actions;
