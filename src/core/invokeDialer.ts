import { Linking } from 'react-native';

/** Opens the phone's dialer with a number. A device without one does nothing. */
export const invokeDialer = (number: string) => {
  Linking.openURL(`tel:${number}`).catch(() => undefined);
};
