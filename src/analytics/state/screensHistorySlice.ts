import { secondsNow } from '@/analytics/clock';
import { stateSlice } from '@/core/state/stateSlice';

interface ScreensHistoryState {
  previousScreen: string;
  currentScreen: string;
  /** The moment since when the current screen is shown, in whole seconds since the epoch. */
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
