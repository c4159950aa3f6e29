import { File } from 'expo-file-system';
import { ResultCode, startActivityAsync } from 'expo-intent-launcher';

/** On a phone, a file has these methods, but they are missing in the library's types. */
interface FileOnPhone {
  bytes: () => Promise<Uint8Array>;
  write: (bytes: Uint8Array) => void;
}
const fileAt = (path: string) => new File(path) as unknown as FileOnPhone;

/** Saves a copy of a file in the folder that the user chooses. False if the user has chosen none. */
export const saveFile = async (path: string, name: string, type: string): Promise<boolean> => {
  const { resultCode, data } = await startActivityAsync('android.intent.action.CREATE_DOCUMENT', {
    category: 'android.intent.category.OPENABLE',
    type,
    extra: { 'android.intent.extra.TITLE': name },
  });
  if (resultCode !== ResultCode.Success || !data) return false;
  fileAt(data).write(await fileAt(path).bytes());
  return true;
};
