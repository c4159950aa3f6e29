import { Linking } from 'react-native';

/** Opens the phone's dialer with a number, in any format. Without a dialer, nothing happens. */
export const invokeDialer = (number: string) => {
  Linking.openURL(`tel:${number.replace(/[^+\d]/g, '')}`).catch(() => undefined);
};
