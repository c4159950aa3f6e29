/** Settings that the place where the app runs may change at start. On a phone they come with the build. */
export const runtimeSettings = (): Readonly<Record<string, unknown>> => {
  try {
    return JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}');
  } catch {
    return {};
  }
};
