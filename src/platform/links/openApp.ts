import { openApplication } from 'expo-intent-launcher';

/** Opens another app, and tells whether it is there. `app.json` has to name it. */
export const openApp = (packageName: string): boolean => {
  try {
    openApplication(packageName);
    return true;
  } catch {
    return false;
  }
};
