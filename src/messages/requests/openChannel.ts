import { createNotificationChannel } from '@/platform/messages/notifications';

/**
 * Makes the channel that sets the sound of notifications. The phone stores the owner's settings under the channel's id.
 * `app.json` has the same id, for messages that arrive while the app is closed.
 */
export const openChannel = () =>
  createNotificationChannel({ id: 'my_channel_02', name: 'Default Channel', sound: 'notification_tone' });
