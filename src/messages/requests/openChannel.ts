import { createNotificationChannel } from '@/platform/messages/notifications';

/**
 * Makes the channel that sets the sound of notifications. Don't change the channel's id, because `app.json` contains
 * the same id. The phone also stores the owner's settings for notifications under this id.
 */
export const openChannel = () =>
  createNotificationChannel({ id: 'my_channel_02', name: 'Default Channel', sound: 'notification_tone' });
