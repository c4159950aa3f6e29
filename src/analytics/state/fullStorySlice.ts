import { stateSlice } from '@/core/state/stateSlice';

/** Whether this run of the app is recorded; '' until it is decided. */
interface FullStoryState {
  samplingStatus: boolean | '';
}

const initialState: FullStoryState = { samplingStatus: '' };

export const fullStorySlice = stateSlice('fullStoryReducer', initialState, (merge) => ({
  changeFullStorySamplingStatus: merge,
}));

export const { changeFullStorySamplingStatus } = fullStorySlice.actions;
