import {
  addNotificationReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import type { PushMessage } from './pushMessage';

/** Registers the phone with the push service and gives its token, to which messages are sent. */
export const getPushToken = async (): Promise<string | undefined> => (await getDevicePushTokenAsync()).data;

/** Ends the token. Messages to it no longer arrive, and the next token is a new one. */
export const giveUpPushToken = () => unregisterForNotificationsAsync();

export const onPushToken = (listener: (token: string) => void) => {
  try {
    const subscription = addPushTokenListener(({ data }) => listener(data));
    return () => subscription.remove();
  } catch {
    // `addPushTokenListener` throws in Expo Go, because Expo Go has no push service.
    return () => {};
  }
};

/**
 * Calls `listener` with each push message that arrives while the app is open. At other times, the phone shows the
 * message itself.
 */
export const onPushMessage = (listener: (message: PushMessage) => void) => {
  const subscription = addNotificationReceivedListener(({ request: { trigger } }) => {
    if (!trigger || !('type' in trigger) || trigger.type !== 'push') return;
    const { data: fields = {}, notification } = trigger.remoteMessage ?? {};
    // The library adds `dataString` to each message, even to one without data.
    const { dataString: _, ...data } = fields;
    const { title, body } = notification ?? {};
    listener({ data, notification: notification ? { title: title ?? undefined, body: body ?? undefined } : undefined });
  });
  return () => subscription.remove();
};
