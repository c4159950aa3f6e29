import { Linking } from 'react-native';

/** Hands an address to the system, and tells whether anything could open it. */
export const openLink = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
