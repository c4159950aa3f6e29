import { Platform } from 'react-native';

/** Whether movements run beside the script; a browser has only the one thread. */
export const useNativeDriver = Platform.OS !== 'web';
