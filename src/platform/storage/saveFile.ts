import { Directory, File } from 'expo-file-system';

/** Where the phone's window opens. Newer phones refuse the folder "Download", but this one can always be chosen. */
const documents = 'content://com.android.externalstorage.documents/document/primary%3ADocuments';

/** Saves a copy of a file in the folder that the user chooses. False if the user has chosen none. */
export const saveFile = async (path: string, name: string, type: string): Promise<boolean> => {
  try {
    const folder = await Directory.pickDirectoryAsync(documents);
    folder.createFile(name, type).write(await new File(path).bytes());
    return true;
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_PICKER_CANCELLED') return false;
    throw error;
  }
};
