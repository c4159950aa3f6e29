/** Settings that can change without a change of the code. On a phone, the build sets them. */
export const runtimeSettings = (): Readonly<Record<string, unknown>> => {
  try {
    return JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}');
  } catch {
    return {};
  }
};
