import { openChannel } from '@/messages/requests/openChannel';
import type { NotificationContent } from '@/platform/messages/notificationEvents';
import { getBadgeCount, setBadgeCount, showNotification } from '@/platform/messages/notifications';
import { recordError } from '@/platform/vendors/crashReports';

/** Shows a notification, and counts it on the app's icon. */
export const displayLocalNotification = async (content: Pick<NotificationContent, 'title' | 'body' | 'data'>) => {
  try {
    const channelId = await openChannel();
    const badge = (await getBadgeCount()) + 1;
    const id = await showNotification({ ...content, channelId, badge });
    if (id) await setBadgeCount(badge);
    return id;
  } catch (error) {
    recordError(error);
  }
};
