import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';

/** Asks the listeners from the last added to the first; one that returns true ends the press. */
export const onBackPress = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const exitApp = () => BackHandler.exitApp();

/**
 * For screens that lead nowhere until the server has changed its mind. The system only puts the app aside and would
 * show them again: the next opening starts it anew.
 */
export const closeApp = () => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    reloadAppAsync();
  });
  exitApp();
};
