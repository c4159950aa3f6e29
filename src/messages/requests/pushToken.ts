import { toMoEngage } from '@/analytics/destinations/moEngage';
import { endedSessions } from '@/core/session';
import { requestLocalNotificationPermission } from '@/platform/messages/notifications';
import { getPushToken, giveUpPushToken } from '@/platform/messages/push';
import { analyticsServices } from '@/platform/vendors/analyticsServices';
import { recordError } from '@/platform/vendors/crashReports';
import { openChannel } from './openChannel';
import { saveDeviceToken } from './saveDeviceToken';

/** Campaigns reach the phone by way of the marketing service. */
export const passPushToken = (token: string) => toMoEngage(() => analyticsServices.moEngage.passFcmPushToken(token));

let withdrawal: Promise<unknown> = Promise.resolve();

/** The phone doesn't show the next owner what is sent to this one. */
export const withdrawPushToken = () => {
  withdrawal = giveUpPushToken().catch(recordError);
};

/** Asks for the owner's leave, without which newer phones show nothing, and makes the phone known. */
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
    // A phone without the push service goes without messages.
  }
};
