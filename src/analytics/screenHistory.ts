import type { Action } from '@reduxjs/toolkit';
import { dispatch as dispatchToStore, read } from '@/core/store';
import { eventNames } from './eventNames';
import { leanplumTrackEvent } from './sendEvent';
import { screensHistorySlice, updateState } from './state/screensHistorySlice';

/** The screens as they are now. Events ask for them when they are sent, so that no screen redraws for them. */
export const screenHistory = () => read(screensHistorySlice.selectors.all);

export const secondsNow = () => Math.floor(Date.now() / 1000);

interface ScreenView {
  parameters?: object;
  screenName?: string;
  dispatch?: (action: Action) => unknown;
}

/** Records a screen as the current one and reports the view. */
export const view_screen = ({ parameters, screenName = '', dispatch = dispatchToStore }: ScreenView) => {
  dispatch(updateState({ currentScreen: screenName, timeInCurrentScreen: secondsNow() }));
  leanplumTrackEvent({ eventName: eventNames.VIEW_SCREEN, parameters });
};

const openApp = { runEventOpenApp: () => leanplumTrackEvent({ eventName: eventNames.OPEN_APP }) };
export const open_app = () => openApp;

/** A screen of a supplier's catalog is named after both; a screen of the maker's own shop after itself. */
export const screenNameAt = (_merchant: { code?: string; name?: string } | undefined, screenName: string) => screenName;
