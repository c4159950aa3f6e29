/** What the host app tells the app that runs inside it. */
export interface HostEvent {
  code: number;
  data: Readonly<Record<string, unknown>>;
}
