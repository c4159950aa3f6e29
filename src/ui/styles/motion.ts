import { Easing, Platform } from 'react-native';

/** Whether animations run outside of JavaScript. Browsers have only one thread for both. */
export const useNativeDriver = Platform.OS !== 'web';

/** Movements that answer a press start at full speed. */
export const easing = Easing.out(Easing.cubic);
