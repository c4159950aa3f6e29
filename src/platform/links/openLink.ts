import { Linking } from 'react-native';

/** Whether another app or page opens without a press. */
export const opensUnasked: boolean = true;

/** Hands an address to the system, and tells whether anything could open it. */
export const openLink = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/** Begins a text message to nobody in particular. A phone that can't write one does nothing. */
export const writeText = (message: string): void => void openLink(`sms:?body=${encodeURIComponent(message)}`);

/** Hands an address over to the app that alone understands it, and tells whether that has opened. */
export const handOver = openLink;

/** Opens an address in the app that it belongs to or, on a phone without that app, the page in its place. */
export const openInApp = async (appAddress: string, pageAddress: string) =>
  (await openLink(appAddress)) || openLink(pageAddress);

export const canOpenLink = (address: string): Promise<boolean> => Linking.canOpenURL(address).catch(() => false);

interface App {
  /** A scheme that this app alone opens. */
  scheme: string;
  packageName: string;
}

/** Opens an address that is meant for one app, or that app's page in the store when the phone lacks it. */
export const openLinkOrStorePage = async (address: string, { scheme, packageName }: App) =>
  openLink((await canOpenLink(scheme)) ? address : `https://play.google.com/store/apps/details?id=${packageName}`);
