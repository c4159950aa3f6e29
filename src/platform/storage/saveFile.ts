import { File } from 'expo-file-system';
import { ResultCode, startActivityAsync } from 'expo-intent-launcher';

/** Saves a copy of a file in the folder that the user chooses. False if the user has chosen none. */
export const saveFile = async (path: string, name: string, type: string): Promise<boolean> => {
  const { resultCode, data } = await startActivityAsync('android.intent.action.CREATE_DOCUMENT', {
    category: 'android.intent.category.OPENABLE',
    type,
    extra: { 'android.intent.extra.TITLE': name },
  });
  if (resultCode !== ResultCode.Success || !data) return false;
  new File(data).write(await new File(path).bytes());
  return true;
};
