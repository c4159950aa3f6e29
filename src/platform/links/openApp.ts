import { openApplication } from 'expo-intent-launcher';

/** Opens another app. False if it isn't installed. `app.json` must name the app. */
export const openApp = (packageName: string): boolean => {
  try {
    openApplication(packageName);
    return true;
  } catch {
    return false;
  }
};
