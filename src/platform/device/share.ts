import { cacheDirectory, writeAsStringAsync } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/** Opens the phone's list of apps to share a text. Ends when the list closes, even if no app was chosen. */
export const shareText = async (message: string): Promise<void> => {
  await Share.share({ message }).catch(() => undefined);
};

/** Opens the phone's list of apps to share a file. `address` is the file's path, or a "data:" URL with its content. */
export const shareFile = async (address: string, name: string, type: string): Promise<void> => {
  let file = address;
  if (address.startsWith('data:')) {
    file = `${cacheDirectory}${name}`;
    await writeAsStringAsync(file, address.slice(address.indexOf(',') + 1), { encoding: 'base64' });
  }
  await shareAsync(file, { mimeType: type });
};
