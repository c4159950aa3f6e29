// biome-ignore lint/correctness/useReactNativePlatformComponents: the browser has toast.web.ts
import { ToastAndroid } from 'react-native';
import type { ToastOptions } from './toastOptions';

/** A short message of the system's own, over whatever is open. */
export const showToast = (message: string, { isShort, isCentered = false }: ToastOptions) => {
  const duration = isShort ? ToastAndroid.SHORT : ToastAndroid.LONG;
  if (isCentered) ToastAndroid.showWithGravity(message, duration, ToastAndroid.CENTER);
  else ToastAndroid.show(message, duration);
};
