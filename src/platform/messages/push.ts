import {
  addNotificationReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import type { PushMessage } from './pushMessage';

/** Registers the phone with the push service and gives the token under which it is reached. */
export const getPushToken = async (): Promise<string | undefined> => (await getDevicePushTokenAsync()).data;

/** Messages sent to the token reach nobody any more. The next one is another. */
export const giveUpPushToken = () => unregisterForNotificationsAsync();

export const onPushToken = (listener: (token: string) => void) => {
  try {
    const subscription = addPushTokenListener(({ data }) => listener(data));
    return () => subscription.remove();
  } catch {
    // Expo Go, in which an app can be tried, has no push service.
    return () => {};
  }
};

/**
 * Hears the messages that arrive while the app is open. While it isn't, the phone shows them itself, without starting
 * the app: `message` of their data under its `title`.
 */
export const onPushMessage = (listener: (message: PushMessage) => void) => {
  const subscription = addNotificationReceivedListener(({ request: { trigger } }) => {
    if (!trigger || !('type' in trigger) || trigger.type !== 'push') return;
    const { data, notification } = trigger.remoteMessage ?? {};
    const { title, body } = notification ?? {};
    listener({ data, notification: notification ? { title: title ?? undefined, body: body ?? undefined } : undefined });
  });
  return () => subscription.remove();
};
