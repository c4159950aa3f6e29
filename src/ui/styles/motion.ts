import { Easing, Platform } from 'react-native';

/**
 * On phones, animations can run outside of JavaScript. They are then smooth while JavaScript is busy. Browsers can't do
 * this.
 */
export const useNativeDriver = Platform.OS !== 'web';

/** For animations after a press. They start fast and end slowly. */
export const easing = Easing.out(Easing.cubic);
