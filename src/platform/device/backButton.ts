import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';

/** Calls the listeners when the owner presses back, the newest first, until one returns true. */
export const onBackPress = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const exitApp = () => BackHandler.exitApp();

/**
 * For screens that the owner can't leave until the server allows it. Leaving the app only puts it into the background,
 * and the owner would return to the same screen. So the app restarts when it is opened again.
 */
export const closeApp = () => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    reloadAppAsync();
  });
  exitApp();
};
