type Fields = Readonly<Record<string, string>>;

/** A push message. `data` holds the app's own fields, and `notification` the text that the phone may show by itself. */
export interface PushMessage {
  data?: Fields;
  notification?: { title?: string; message?: string; body?: string };
}
