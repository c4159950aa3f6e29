import { stateSlice } from '@/core/state/stateSlice';

/** `samplingStatus` is true if the owner's session is recorded. It is '' until the app has decided this. */
interface FullStoryState {
  samplingStatus: boolean | '';
}

const initialState: FullStoryState = { samplingStatus: '' };

export const fullStorySlice = stateSlice('fullStoryReducer', initialState, (merge) => ({
  changeFullStorySamplingStatus: merge,
}));

export const { changeFullStorySamplingStatus } = fullStorySlice.actions;
