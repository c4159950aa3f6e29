import { useEffect } from 'react';
import { inAppLinkHolder } from '@/core/state/inAppLinkSlice';
import { dispatch } from '@/core/state/store';
import { contentOf, placeOf } from '@/messages/rules/pushMessages';
import { operatingSystem } from '@/platform/device/device';
import type { ShownNotification } from '@/platform/messages/notificationEvents';
import {
  cancelNotification,
  getBadgeCount,
  getInitialNotification,
  onNotificationEvent,
  setBadgeCount,
} from '@/platform/messages/notifications';
import { onPushMessage } from '@/platform/messages/push';
import { recordError } from '@/platform/vendors/crashReports';
import { displayLocalNotification } from './displayLocalNotification';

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

const remove = async ({ id }: ShownNotification) => {
  try {
    await setBadgeCount((await getBadgeCount()) - 1);
    await cancelNotification(id);
  } catch (error) {
    recordError(error);
  }
};

/** The phone may report a press twice, also to an app that was closed by its back button and opened again. */
let lastHandledId = '';

/** Leaves the place of each pressed notification to the signed-in app, once. */
const useLocalNotificationEventListener = () =>
  useEffect(() => {
    const follow = ({ id, data }: ShownNotification) => {
      if (!id || id === lastHandledId) return;
      lastHandledId = id;
      const redirectionRule = placeOf(data);
      if (redirectionRule) dispatch(inAppLinkHolder({ redirectionRule }));
    };
    // The press that has started the app came before anybody listened.
    getInitialNotification().then((pressed) => pressed && follow(pressed), recordError);
    return onNotificationEvent(({ type, notification }) => {
      if (type === 'press') follow(notification);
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
