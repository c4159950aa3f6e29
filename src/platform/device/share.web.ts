import { copyFile, documentsFolder, formPart, removeFile, saveToPhotos } from '@/platform/storage/files';
import { copyText } from './clipboard';

/** Not every browser has a list of apps; and one that is closed is no failure. */
const offer = async (data: ShareData): Promise<boolean> => {
  if (!navigator.canShare?.(data)) return false;
  await navigator.share(data).catch(() => {});
  return true;
};

/** Without a list of apps, the text is there to be pasted. */
export const shareText = async (text: string): Promise<void> => {
  if (!(await offer({ text }))) await copyText(text);
};

/** Without a list of apps, the file is among the downloads. */
export const shareFile = async (address: string, name: string, type: string): Promise<void> => {
  const file = (await formPart(address, name, type)) as File;
  if (await offer({ files: [file] })) return;
  const path = `${documentsFolder}${name}`;
  await copyFile(address, path);
  await saveToPhotos(path);
  await removeFile(path);
};
