import type { NotificationContent } from '@/platform/messages/notificationEvents';
import {
  createNotificationChannel,
  getBadgeCount,
  setBadgeCount,
  showNotification,
} from '@/platform/messages/notifications';
import { recordError } from '@/platform/vendors/crashReports';

/** Phones keep the settings that owners make for it under this id. */
const channel = { id: 'my_channel_02', name: 'Default Channel', sound: 'notification_tone' };

/** Shows a notification, and counts it on the app's icon. */
export const displayLocalNotification = async (content: Pick<NotificationContent, 'title' | 'body' | 'data'>) => {
  try {
    const channelId = await createNotificationChannel(channel);
    const badge = (await getBadgeCount()) + 1;
    const id = await showNotification({ ...content, channelId, badge });
    if (id) await setBadgeCount(badge);
    return id;
  } catch (error) {
    recordError(error);
  }
};
