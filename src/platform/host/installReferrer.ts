import { getInstallReferrerAsync } from 'expo-application';

/** The text that came with the link to the app's store page. Undefined if the store can't tell. */
export const getInstallReferrer = (): Promise<string | undefined> => getInstallReferrerAsync().catch(() => undefined);
