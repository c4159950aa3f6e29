/** A message from the host app to this app, which runs inside it. */
export interface HostEvent {
  code: number;
  data: Readonly<Record<string, unknown>>;
}
