import { stateSlice } from '@/core/state/stateSlice';

/** Whether this run of the app is recorded. '' means that it isn't decided yet. */
interface FullStoryState {
  samplingStatus: boolean | '';
}

const initialState: FullStoryState = { samplingStatus: '' };

export const fullStorySlice = stateSlice('fullStoryReducer', initialState, (merge) => ({
  changeFullStorySamplingStatus: merge,
}));

export const { changeFullStorySamplingStatus } = fullStorySlice.actions;
