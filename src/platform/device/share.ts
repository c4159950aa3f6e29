import { cacheDirectory, writeAsStringAsync } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/** Offers a text to other apps. It ends when their list is closed, whether one was chosen or not. */
export const shareText = async (message: string): Promise<void> => {
  await Share.share({ message }).catch(() => undefined);
};

/** The same for a file, by its address or by its content in a "data:" address. */
export const shareFile = async (address: string, name: string, type: string): Promise<void> => {
  let file = address;
  if (address.startsWith('data:')) {
    file = `${cacheDirectory}${name}`;
    await writeAsStringAsync(file, address.slice(address.indexOf(',') + 1), { encoding: 'base64' });
  }
  await shareAsync(file, { mimeType: type });
};
