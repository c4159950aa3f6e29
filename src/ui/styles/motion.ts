import { Easing, Platform } from 'react-native';

/**
 * Phones can run animations outside of JavaScript, so that they stay smooth while JavaScript is busy. Browsers can't.
 */
export const useNativeDriver = Platform.OS !== 'web';

/** Movements that answer a press start at full speed. */
export const easing = Easing.out(Easing.cubic);
