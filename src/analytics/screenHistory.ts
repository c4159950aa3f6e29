import type { Action } from 'redux';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch as dispatchToStore, read } from '@/core/state/store';
import { secondsNow } from './clock';
import { eventNames } from './eventNames';
import { leanplumTrackEvent } from './sendEvent';
import { screensHistorySlice, updateState } from './state/screensHistorySlice';

/** The screens as they are now. Events ask for them when they are sent, so that no screen redraws for them. */
export const screenHistory = () => read(screensHistorySlice.selectors.all);

/** Seconds since the screen on show came up. */
export const timeOnScreen = () => secondsNow() - (screenHistory().timeInCurrentScreen || 0);

interface Merchant {
  id?: string;
  code?: string;
  name?: string;
}

/** The supplier whose shop is open, which the catalog keeps in the store. */
export const activeMerchant = () =>
  read((state: { activeMerchant?: { merchant?: Merchant } }) => state.activeMerchant?.merchant) ?? {};

/** A screen of a supplier's shop is named after both; in the maker's own shop, events expect 0 for a missing name. */
export const screenNameAt = ({ code, name }: Merchant, screenName: string) => {
  if (code === envConfig.ZT_DEFAULT_MERCHANT_CODE) return screenName || 0;
  return name ? `${name}_${screenName}` : screenName;
};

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
