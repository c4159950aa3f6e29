export interface ShownNotification {
  id: string;
  /** The record that was shown with it. */
  data: Readonly<Record<string, unknown>>;
}

/** What the owner has done with a notification. */
export interface NotificationEvent {
  type: 'press' | 'dismissed';
  notification: ShownNotification;
}

export interface NotificationContent {
  title: string;
  body: string;
  data: Readonly<Record<string, unknown>>;
  channelId: string;
  /** What the app's icon counts once this one shows. */
  badge: number;
}

export interface NotificationChannel {
  id: string;
  name: string;
  sound: string;
}
