// biome-ignore lint/correctness/useReactNativePlatformComponents: the browser has toast.web.ts
import { Platform, ToastAndroid } from 'react-native';
import { showAlert } from './alert';
import type { ToastOptions } from './toastOptions';

/** From Android 12 on, a toast shows only two lines. So longer messages appear as an alert. */
const isTooLong = (message: string) => Number(Platform.Version) >= 31 && message.length > 60;

export const showToast = (message: string, { isShort, isCentered = false }: ToastOptions) => {
  if (isTooLong(message)) return showAlert('', message);
  const duration = isShort ? ToastAndroid.SHORT : ToastAndroid.LONG;
  if (isCentered) ToastAndroid.showWithGravity(message, duration, ToastAndroid.CENTER);
  else ToastAndroid.show(message, duration);
};
