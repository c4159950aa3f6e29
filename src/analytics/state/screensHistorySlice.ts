import { secondsNow } from '@/analytics/clock';
import { stateSlice } from '@/core/state/stateSlice';

interface ScreensHistoryState {
  previousScreen: string;
  currentScreen: string;
  /** The time when the current screen opened, in whole seconds since 1970. */
  timeInCurrentScreen: number;
  mainScreen: string;
}

const initialState: ScreensHistoryState = {
  previousScreen: '',
  currentScreen: '',
  timeInCurrentScreen: secondsNow(),
  mainScreen: '',
};

export const screensHistorySlice = stateSlice('screenHistory', initialState, (merge) => ({
  updateState: (state, fields: Partial<ScreensHistoryState>) => ({
    ...merge(state, fields),
    previousScreen: state.currentScreen,
  }),
}));

export const { updateState } = screensHistorySlice.actions;
