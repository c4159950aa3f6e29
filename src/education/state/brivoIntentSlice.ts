import { stateSlice } from '@/core/state/stateSlice';

const initialState = {
  /** What the owner wants to do first: "ESERV", "LEDRA" or nothing yet. */
  brivoIntent: '',
  showIntentTooltip: false,
};

export const brivoIntentSlice = stateSlice('brivoIntentReducer', initialState, (merge) => ({ setBrivoIntent: merge }));

export const { setBrivoIntent } = brivoIntentSlice.actions;
