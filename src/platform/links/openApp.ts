import { openApplication } from 'expo-intent-launcher';

/** Opens another app. False if it isn't installed, or if `app.json` doesn't list it. */
export const openApp = (packageName: string): boolean => {
  try {
    openApplication(packageName);
    return true;
  } catch {
    return false;
  }
};
