import { getInstallReferrerAsync } from 'expo-application';

/** The text that came with the link to the app's page in the app store. Undefined if it can't be read. */
export const getInstallReferrer = (): Promise<string | undefined> => getInstallReferrerAsync().catch(() => undefined);
