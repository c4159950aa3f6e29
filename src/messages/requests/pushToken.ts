import { toMoEngage } from '@/analytics/destinations/moEngage';
import { endedSessions } from '@/core/session';
import { requestLocalNotificationPermission } from '@/platform/messages/notifications';
import { getPushToken, giveUpPushToken } from '@/platform/messages/push';
import { analyticsServices } from '@/platform/vendors/analyticsServices';
import { recordError } from '@/platform/vendors/crashReports';
import { openChannel } from './openChannel';
import { saveDeviceToken } from './saveDeviceToken';

/** Gives the phone's push token to the marketing service, which sends the campaigns. */
export const passPushToken = (token: string) => toMoEngage(() => analyticsServices.moEngage.passFcmPushToken(token));

let withdrawal: Promise<unknown> = Promise.resolve();

/** Stops the messages for this owner, so that the next owner of the phone doesn't see them. */
export const withdrawPushToken = () => {
  withdrawal = giveUpPushToken().catch(recordError);
};

/** Registers the phone for push messages. It asks the owner first, because newer phones need that. */
export const registerPushToken = async () => {
  const session = endedSessions();
  await withdrawal;
  try {
    await openChannel();
    await requestLocalNotificationPermission();
    const token = await getPushToken();
    if (!token || session !== endedSessions()) return;
    passPushToken(token);
    await saveDeviceToken(token);
  } catch {
    // Do nothing, because a phone without the push service can't get push messages.
  }
};
