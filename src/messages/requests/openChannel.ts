import { createNotificationChannel } from '@/platform/messages/notifications';

/**
 * Makes the channel that sets the sound of notifications. Phones store the owner's settings for it under this id.
 * `app.json` has the same id, for the messages that the phone shows itself.
 */
export const openChannel = () =>
  createNotificationChannel({ id: 'my_channel_02', name: 'Default Channel', sound: 'notification_tone' });
