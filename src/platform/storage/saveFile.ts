import { Directory, File } from 'expo-file-system';

/** Where the phone's window opens. Newer phones refuse the folder "Download", but this one can always be chosen. */
const documents = 'content://com.android.externalstorage.documents/document/primary%3ADocuments';

/** On a phone, files and folders have these methods, but they are missing in the library's types. */
interface FileOnPhone {
  bytes: () => Promise<Uint8Array>;
  write: (bytes: Uint8Array) => void;
}
interface FolderOnPhone {
  createFile: (name: string, type: string) => FileOnPhone;
}

const chooseFolder = async () => {
  try {
    return (await Directory.pickDirectoryAsync(documents)) as unknown as FolderOnPhone;
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_PICKER_CANCELLED') return undefined;
    throw error;
  }
};

/** Saves a copy of a file in the folder that the user chooses. False if the user has chosen none. */
export const saveFile = async (path: string, name: string, type: string): Promise<boolean> => {
  const folder = await chooseFolder();
  if (!folder) return false;
  const source = new File(path) as unknown as FileOnPhone;
  folder.createFile(name, type).write(await source.bytes());
  return true;
};
