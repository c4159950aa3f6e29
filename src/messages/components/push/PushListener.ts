import { useEffect } from 'react';
import { inAppLinkHolder } from '@/core/state/inAppLinkSlice';
import { dispatch } from '@/core/state/store';
import { openChannel } from '@/messages/requests/openChannel';
import { contentOf, parseURLParamsNotificationData } from '@/messages/rules/pushMessages';
import { operatingSystem } from '@/platform/device/device';
import type { NotificationContent, ShownNotification } from '@/platform/messages/notificationEvents';
import {
  cancelNotification,
  getBadgeCount,
  getInitialNotification,
  onNotificationEvent,
  setBadgeCount,
  showNotification,
} from '@/platform/messages/notifications';
import { onPushMessage } from '@/platform/messages/push';
import { recordError } from '@/platform/vendors/crashReports';

/** Shows a notification, and adds it to the number on the app's icon. */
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

/** While the app is open, the phone doesn't show push messages. It gives them to the app, so the app shows them. */
const useFCMForegroundListener = () =>
  useEffect(
    () =>
      onPushMessage((message) => {
        const content = contentOf(message);
        if (content) displayLocalNotification(content);
      }),
    [],
  );

/**
 * Removes notifications one after the other. Removing two at once would lower the number on the app's icon by only 1.
 */
let removals = Promise.resolve();

const remove = ({ id }: ShownNotification) => {
  removals = removals
    .then(async () => {
      await setBadgeCount((await getBadgeCount()) - 1);
      await cancelNotification(id);
    })
    .catch(recordError);
};

/** The id of the last pressed notification. The phone may report the same press twice. */
let lastHandledId = '';

/** Makes the signed-in app open the link of a pressed notification, but only once. */
const processNotificationInterfaction = ({ id, data }: ShownNotification) => {
  if (!id || id === lastHandledId) return;
  lastHandledId = id;
  const { pathName: title, ...place } = parseURLParamsNotificationData(data.url);
  if (title) dispatch(inAppLinkHolder({ redirectionRule: { from: 'pns', title, ...place } }));
};

const useLocalNotificationEventListener = () =>
  useEffect(() => {
    // A press on a notification may have started the app, before this listener existed. So ask the phone for that
    // notification.
    getInitialNotification().then((pressed) => pressed && processNotificationInterfaction(pressed), recordError);
    return onNotificationEvent(({ type, notification }) => {
      if (type === 'press') processNotificationInterfaction(notification);
      // After a press, Android removes the notification itself. On other systems, the app must remove it.
      if (type === 'dismissed' || operatingSystem !== 'android') remove(notification);
    });
  }, []);

/** Shows push messages, and opens the link of a notification that the owner presses. */
export const PushListener = () => {
  useFCMForegroundListener();
  useLocalNotificationEventListener();
  return null;
};
