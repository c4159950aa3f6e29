import { Linking } from 'react-native';

/** Hands an address to the system, and tells whether anything could open it. */
export const openLink = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/** Opens an address in the app that it belongs to or, on a phone without that app, the page in its place. */
export const openInApp = async (appAddress: string, pageAddress: string) =>
  (await openLink(appAddress)) || openLink(pageAddress);
