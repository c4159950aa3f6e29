import { Linking } from 'react-native';

/** A browser opens another page only when its user has pressed something. */
export const canOpenWithoutPress: boolean = false;

export const openLink = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/**
 * Starts a text message. This uses the same window, because a new one would stay open and empty. Without the "&", an
 * iPhone would leave out the text.
 */
export const writeText = (message: string): void => location.assign(`sms:?&body=${encodeURIComponent(message)}`);

/** Always false, because a browser has no other apps. The owner stays on this page. */
export const handOver = async (_address: string): Promise<boolean> => false;

/** A browser doesn't know whether an app is installed, so the page always opens. */
export const openInApp = (_appAddress: string, pageAddress: string) => openLink(pageAddress);

export const canOpenLink = (address: string): Promise<boolean> => Linking.canOpenURL(address);

export const openLinkOrStorePage = (address: string, _app: object) => openLink(address);
