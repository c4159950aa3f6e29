import { isEmpty } from '@/core/values/isEmpty';
import { operatingSystem, systemVersion } from '@/platform/device/device';
import { copyFile, download, fileSize, moveFile, removeFile, saveToPhotos } from '@/platform/storage/files';
import { isIos, requestMultiplePermissions } from './permissions';

interface Download {
  fromUrl: string;
  filePath: string;
  onCompleted: () => void;
  /** Called after a failure. If the service has refused the file, `reason` is undefined. */
  onFailed: (reason?: unknown) => void;
  /**
   * Called with the share of the file that has arrived, from 0 to 1. It runs only if the service sends the file's size.
   */
  onProgress?: (part: number) => void;
}

/**
 * Downloads a file. It appears at `filePath` only when it is complete, because the app uses every file that it finds
 * there.
 */
export const downloadFileFromUrl = async ({ fromUrl, filePath, onCompleted, onFailed, onProgress }: Download) => {
  const unfinished = `${filePath}.part`;
  let isThere = false;
  try {
    isThere = (await download(fromUrl, unfinished, onProgress)) === 200;
    if (isThere) await moveFile(unfinished, filePath);
  } catch (error) {
    return onFailed(error);
  } finally {
    await removeFile(unfinished).catch(() => {});
  }
  if (isThere) onCompleted();
  else onFailed();
};

/** The last version of Android on which saving needs a permission. */
const lastGuardedVersion = 32;

const maySave = async () => {
  const answers = await requestMultiplePermissions({
    ios: ['PHOTO_LIBRARY_ADD_ONLY', 'PHOTO_LIBRARY'],
    android: ['WRITE_EXTERNAL_STORAGE'],
  });
  if (isIos()) return answers.PHOTO_LIBRARY_ADD_ONLY === 'granted' && answers.PHOTO_LIBRARY === 'granted';
  if (operatingSystem === 'android' && systemVersion > lastGuardedVersion) return true;
  return answers.WRITE_EXTERNAL_STORAGE === 'granted';
};

/** Asks for the permission to save files. Then downloads the file, unless the phone already has it. */
export const downloadFile = async ({
  onPermissionsRevoked = () => {},
  ...file
}: Download & { onPermissionsRevoked?: () => void }) => {
  if (!(await maySave())) return onPermissionsRevoked();
  const size = await fileSize(file.filePath).catch(() => 0);
  if (isEmpty(size)) await downloadFileFromUrl(file);
  else file.onCompleted();
};

interface Screenshot {
  uri?: string;
  filePathLocation?: string;
  onSuccess?: () => void;
  onError?: (reason: string) => void;
}

/** Saves a captured picture. On iOS it also goes to the user's photos, and in a browser to the downloads. @public */
export const asyncSaveScreenshotToDeviceStorage = async ({
  uri = '',
  filePathLocation = '',
  onSuccess = () => {},
  onError = () => {},
}: Screenshot) => {
  try {
    await (isIos() ? moveFile : copyFile)(uri, filePathLocation);
    if (operatingSystem !== 'android') await saveToPhotos(filePathLocation);
  } catch (error) {
    return onError(String(error));
  }
  onSuccess();
};
