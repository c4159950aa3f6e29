import { Easing, Platform } from 'react-native';

/** Whether movements run beside the script; a browser has only the one thread. */
export const useNativeDriver = Platform.OS !== 'web';

/** What answers a press starts at full speed. */
export const easing = Easing.out(Easing.cubic);
