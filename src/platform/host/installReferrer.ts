import { getInstallReferrerAsync } from 'expo-application';

/** What the link to the store's page held for the app that was installed from there. Nothing when the store can't tell. */
export const getInstallReferrer = (): Promise<string | undefined> => getInstallReferrerAsync().catch(() => undefined);
