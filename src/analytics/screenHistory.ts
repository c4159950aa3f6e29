import type { Action } from 'redux';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch as dispatchToStore, read } from '@/core/state/store';
import { secondsNow } from './clock';
import { eventNames } from './eventNames';
import { leanplumTrackEvent } from './sendEvent';
import { screensHistorySlice, updateState } from './state/screensHistorySlice';

/**
 * Returns the current screen and the previous one. This isn't a hook, so a component that calls it doesn't render again
 * when the screen changes.
 */
export const screenHistory = () => read(screensHistorySlice.selectors.all);

/** The seconds since the current screen opened. */
export const timeOnScreen = () => secondsNow() - (screenHistory().timeInCurrentScreen || 0);

interface Merchant {
  id?: string;
  code?: string;
  name?: string;
}

/** The supplier whose products the owner is looking at. The catalog stores this supplier in the app's state. */
export const activeMerchant = () =>
  read((state: { activeMerchant?: { merchant?: Merchant } }) => state.activeMerchant?.merchant) ?? {};

/**
 * The name of a screen in events. In a supplier's shop, the name begins with the supplier: "Supplier_Screen". In the
 * shop of the app's maker, it is the screen's name alone, or 0 if the screen has no name.
 */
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
