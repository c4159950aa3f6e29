import { Linking } from 'react-native';

/** A browser opens another page only when its user has pressed something. */
export const opensUnasked: boolean = false;

export const openLink = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/** A text to write has no page: in a window of its own, an empty one would stay behind. */
export const writeText = (message: string): void => location.assign(`sms:?body=${encodeURIComponent(message)}`);

/** A browser has no other apps: whoever wanted to leave for one stays where they are. */
export const handOver = async (_address: string): Promise<boolean> => false;

/** A browser can't tell whether an app is there. */
export const openInApp = (_appAddress: string, pageAddress: string) => openLink(pageAddress);

export const canOpenLink = (address: string): Promise<boolean> => Linking.canOpenURL(address);

export const openLinkOrStorePage = (address: string, _app: object) => openLink(address);
