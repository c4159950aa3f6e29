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

/** A phone hands the messages that come while the app is open to the app. */
const useFCMForegroundListener = () =>
  useEffect(
    () =>
      onPushMessage((message) => {
        const content = contentOf(message);
        if (content) displayLocalNotification(content);
      }),
    [],
  );

/** One after the other: several that were wiped away at once would each count down from the same number. */
let removals = Promise.resolve();

const remove = ({ id }: ShownNotification) => {
  removals = removals
    .then(async () => {
      await setBadgeCount((await getBadgeCount()) - 1);
      await cancelNotification(id);
    })
    .catch(recordError);
};

/** The phone may report a press twice, also to an app that was closed by its back button and opened again. */
let lastHandledId = '';

/** Leaves the place of a pressed notification to the signed-in app, once. */
const processNotificationInterfaction = ({ id, data }: ShownNotification) => {
  if (!id || id === lastHandledId) return;
  lastHandledId = id;
  const { pathName: title, ...place } = parseURLParamsNotificationData(data.url);
  if (title) dispatch(inAppLinkHolder({ redirectionRule: { from: 'pns', title, ...place } }));
};

const useLocalNotificationEventListener = () =>
  useEffect(() => {
    // The press that has started the app came before anybody listened.
    getInitialNotification().then((pressed) => pressed && processNotificationInterfaction(pressed), recordError);
    return onNotificationEvent(({ type, notification }) => {
      if (type === 'press') processNotificationInterfaction(notification);
      // Android removes a pressed notification itself.
      if (type === 'dismissed' || operatingSystem !== 'android') remove(notification);
    });
  }, []);

/** Shows the messages of the push service, and opens what the owner presses. */
export const PushListener = () => {
  useFCMForegroundListener();
  useLocalNotificationEventListener();
  return null;
};
