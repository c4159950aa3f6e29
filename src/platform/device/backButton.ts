import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';

/** Runs `listener` when the owner presses back. If it returns true, older listeners don't run. */
export const onBackPress = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const exitApp = () => BackHandler.exitApp();

/**
 * Closes the app, for screens that the owner can't leave. Android keeps a closed app in memory, so this restarts the
 * app when the owner returns.
 */
export const closeApp = () => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    reloadAppAsync();
  });
  exitApp();
};
