/** The server that serves a development build writes its settings into the page; a release page has none. */
export const runtimeSettings = (): Readonly<Record<string, unknown>> =>
  (globalThis as { storelineSettings?: Record<string, unknown> }).storelineSettings ?? {};
