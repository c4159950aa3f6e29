import { Linking } from 'react-native';

/** Opens the phone's dialer with a number, however it is written. A device without one does nothing. */
export const invokeDialer = (number: string) => {
  Linking.openURL(`tel:${number.replace(/[^+\d]/g, '')}`).catch(() => undefined);
};
