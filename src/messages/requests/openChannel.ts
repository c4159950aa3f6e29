import { createNotificationChannel } from '@/platform/messages/notifications';

/**
 * Makes the channel that sets the sound of notifications. Don't change its id. `app.json` has the same one, and the
 * phone stores the owner's settings under it.
 */
export const openChannel = () =>
  createNotificationChannel({ id: 'my_channel_02', name: 'Default Channel', sound: 'notification_tone' });
