import { createNotificationChannel } from '@/platform/messages/notifications';

/**
 * What notifications sound like. Phones keep the settings that owners make for it under this id, and `app.json` names it
 * for the messages that they show themselves.
 */
export const openChannel = () =>
  createNotificationChannel({ id: 'my_channel_02', name: 'Default Channel', sound: 'notification_tone' });
