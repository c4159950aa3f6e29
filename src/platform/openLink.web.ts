import { Linking } from 'react-native';

export const openLink = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/** A browser can't tell whether an app is there. */
export const openInApp = (_appAddress: string, pageAddress: string) => openLink(pageAddress);

export const canOpenLink = (address: string): Promise<boolean> => Linking.canOpenURL(address);

export const openLinkOrStorePage = (address: string, _app: object) => openLink(address);
