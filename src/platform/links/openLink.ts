import { Linking } from 'react-native';

/** True if the app can open another app or page even if the owner hasn't pressed anything. */
export const canOpenWithoutPress: boolean = true;

/** Asks the system to open a URL. False if nothing can open it. */
export const openLink = async (address: string): Promise<boolean> => {
  try {
    await Linking.openURL(address); // throws at once if the URL is empty
    return true;
  } catch {
    return false;
  }
};

/** Starts a text message without a recipient. Does nothing on a phone that can't send texts. */
export const writeText = (message: string): void => void openLink(`sms:?body=${encodeURIComponent(message)}`);

/** Opens a URL that only one app understands. False if that app didn't open. */
export const handOver = openLink;

/** Opens a URL in its app. If the phone doesn't have the app, the page opens instead. */
export const openInApp = async (appAddress: string, pageAddress: string) =>
  (await openLink(appAddress)) || openLink(pageAddress);

export const canOpenLink = async (address: string): Promise<boolean> =>
  address !== '' && Linking.canOpenURL(address).catch(() => false);

interface App {
  /** The first part of URLs that only the other app can open, such as "chat://". */
  scheme: string;
  packageName: string;
}

/** Opens a URL in its app. If the phone doesn't have the app, the app's page in the store opens instead. */
export const openLinkOrStorePage = async (address: string, { scheme, packageName }: App) =>
  openLink((await canOpenLink(scheme)) ? address : `https://play.google.com/store/apps/details?id=${packageName}`);
