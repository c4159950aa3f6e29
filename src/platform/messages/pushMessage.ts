type Fields = Readonly<Record<string, string>>;

/** A message of the push service: the app's own fields, and what the service may show by itself. */
export interface PushMessage {
  data?: Fields;
  notification?: { title?: string; message?: string; body?: string };
}
