import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  dismissNotificationAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  getPresentedNotificationsAsync,
  type Notification,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { AppState } from 'react-native';
import { askInTurn } from '@/platform/device/askInTurn';
import type {
  NotificationChannel,
  NotificationContent,
  NotificationEvent,
  ShownNotification,
} from './notificationEvents';

const pushOf = ({ request: { trigger } }: Notification) =>
  trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;

const plain = (notification: Notification): ShownNotification => ({
  id: notification.request.identifier,
  data: pushOf(notification)?.remoteMessage?.data ?? notification.request.content.data ?? {},
});

// While the app is open, the phone doesn't show pushes. It gives them to the app, which shows its own notifications.
setNotificationHandler({
  handleNotification: async (notification) => {
    const isOwn = !pushOf(notification);
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: isOwn };
  },
});

/** Asks only if the permission is missing, because each question takes the app out of the front for a moment. */
export const requestLocalNotificationPermission = async () =>
  (await getPermissionsAsync()).granted || (await askInTurn(requestPermissionsAsync)).granted;

export const createNotificationChannel = async ({ id, name, sound }: NotificationChannel) => {
  await setNotificationChannelAsync(id, { name, sound, importance: AndroidImportance.HIGH, showBadge: true });
  return id;
};

const shown = new Map<string, ShownNotification>();

/** Shows a notification at once and gives its id. */
export const showNotification = async ({ title, body, data, channelId, badge }: NotificationContent) => {
  const id = await scheduleNotificationAsync({ content: { title, body, data, badge }, trigger: { channelId } });
  shown.set(id, { id, data });
  return id;
};

export const cancelNotification = (id: string) => {
  shown.delete(id);
  return dismissNotificationAsync(id);
};

let badgeCount = 0;

export const getBadgeCount = async () => badgeCount;
/** Only counts. The phone takes the number on the icon from the notifications, and removes it together with them. */
export const setBadgeCount = async (count: number) => {
  badgeCount = Math.max(0, count);
};

/** The notification whose tap has opened the app, or brought it back to the front. */
export const getInitialNotification = async (): Promise<ShownNotification | undefined> => {
  const response = getLastNotificationResponse();
  return response ? plain(response.notification) : undefined;
};

/** Finds the notifications that the owner has dismissed, because the phone doesn't report them. */
const takeDismissed = async () => {
  if (shown.size === 0) return [];
  const left = new Set((await getPresentedNotificationsAsync()).map(({ request }) => request.identifier));
  const gone = [...shown.values()].filter(({ id }) => !left.has(id));
  for (const { id } of gone) shown.delete(id);
  return gone;
};

export const onNotificationEvent = (listener: (event: NotificationEvent) => void) => {
  const presses = addNotificationResponseReceivedListener(({ notification }) => {
    const pressed = plain(notification);
    shown.delete(pressed.id);
    listener({ type: 'press', notification: pressed });
  });
  const returns = AppState.addEventListener('change', async (state) => {
    if (state !== 'active') return;
    for (const notification of await takeDismissed()) listener({ type: 'dismissed', notification });
  });
  return () => {
    presses.remove();
    returns.remove();
  };
};
