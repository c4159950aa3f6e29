export interface ShownNotification {
  id: string;
  data: Readonly<Record<string, unknown>>;
}

export interface NotificationEvent {
  type: 'press' | 'dismissed';
  notification: ShownNotification;
}

export interface NotificationContent {
  title: string;
  body: string;
  data: Readonly<Record<string, unknown>>;
  channelId: string;
  /** The number on the app's icon while this notification shows. */
  badge: number;
}

export interface NotificationChannel {
  id: string;
  name: string;
  sound: string;
}
