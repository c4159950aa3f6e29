/** The server of a development build writes its settings into the page. A release page has none. */
export const runtimeSettings = (): Readonly<Record<string, unknown>> =>
  (globalThis as { storelineSettings?: Record<string, unknown> }).storelineSettings ?? {};
