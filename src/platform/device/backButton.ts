import { BackHandler } from 'react-native';

/** Asks the listeners from the last added to the first; one that returns true ends the press. */
export const onBackPress = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const exitApp = () => BackHandler.exitApp();
