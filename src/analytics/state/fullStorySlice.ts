import { stateSlice } from '@/core/state/stateSlice';

/** `samplingStatus` is true if the app records this run, and '' until that is decided. */
interface FullStoryState {
  samplingStatus: boolean | '';
}

const initialState: FullStoryState = { samplingStatus: '' };

export const fullStorySlice = stateSlice('fullStoryReducer', initialState, (merge) => ({
  changeFullStorySamplingStatus: merge,
}));

export const { changeFullStorySamplingStatus } = fullStorySlice.actions;
