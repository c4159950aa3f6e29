import { copyFile, documentsFolder, formPart, removeFile, saveToPhotos } from '@/platform/storage/files';
import { copyText } from './clipboard';

/**
 * Opens the browser's list of apps for sharing. False if the browser has no such list. It is true even if the user
 * closes the list without a choice.
 */
const offer = async (data: ShareData): Promise<boolean> => {
  if (!navigator.canShare?.(data)) return false;
  await navigator.share(data).catch(() => {});
  return true;
};

/** If the browser has no list of apps, this copies the text so that the user can paste it. */
export const shareText = async (text: string): Promise<void> => {
  if (!(await offer({ text }))) await copyText(text);
};

/** If the browser has no list of apps, this saves the file to the downloads. */
export const shareFile = async (address: string, name: string, type: string): Promise<void> => {
  const file = (await formPart(address, name, type)) as File;
  if (await offer({ files: [file] })) return;
  const path = `${documentsFolder}${name}`;
  await copyFile(address, path);
  await saveToPhotos(path);
  await removeFile(path);
};
