// biome-ignore lint/correctness/useReactNativePlatformComponents: the browser has toast.web.ts
import { Platform, ToastAndroid } from 'react-native';
import { showAlert } from './alert';
import { readingTime, type ToastOptions } from './toastOptions';

/** From Android 12 on, a toast shows only two lines. So longer messages appear as an alert. */
const isTooLong = (message: string) => Number(Platform.Version) >= 31 && message.length > 60;

/** Ends when the owner has closed the last alert with `onRead`, because a new alert would replace an open one. */
let closed = Promise.resolve();
const showInTurn = (message: string, { onRead, isOver }: ToastOptions) => {
  closed = closed.then(
    () =>
      new Promise((close) => {
        if (isOver?.()) return close();
        const press = () => {
          onRead?.();
          close();
        };
        showAlert('', message, [{ text: 'OK', onPress: press }]);
        // Another alert may have replaced this one, and then nobody can close it.
        setTimeout(close, 60_000);
      }),
  );
};

/** The time when Android has shown all toasts, because it shows one after the other. */
let endsAt = 0;

export const showToast = (message: string, options: ToastOptions) => {
  const { isShort, isCentered = false, onRead, isOver, staysOpen } = options;
  if (staysOpen || isTooLong(message)) return onRead ? showInTurn(message, options) : showAlert('', message);
  const wait = endsAt - performance.now();
  if (isOver && wait > 0) return void setTimeout(showToast, wait, message, options);
  if (isOver?.()) return;
  const duration = isShort ? ToastAndroid.SHORT : ToastAndroid.LONG;
  if (isCentered) ToastAndroid.showWithGravity(message, duration, ToastAndroid.CENTER);
  else ToastAndroid.show(message, duration);
  const startsAt = Math.max(endsAt, performance.now());
  endsAt = startsAt + (isShort ? 2000 : 3500);
  if (onRead) setTimeout(onRead, startsAt + readingTime - performance.now());
};
