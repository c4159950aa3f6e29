import { File } from 'expo-file-system';
import {
  cacheDirectory,
  copyAsync,
  createDownloadResumable,
  deleteAsync,
  documentDirectory,
  FileSystemUploadType,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
  uploadAsync,
  writeAsStringAsync,
} from 'expo-file-system/legacy';
import { saveToLibraryAsync } from 'expo-media-library/legacy';

/** The folder for the app's own files. Ends with a slash. */
export const documentsFolder = documentDirectory ?? '';

/** The size in bytes, or 0 if there is no such file. */
export const fileSize = async (path: string): Promise<number> => {
  const info = await getInfoAsync(path);
  return info.exists ? info.size : 0;
};

/**
 * Downloads a file from a URL, and gives the status of the answer. `onProgress` gets the share of the file that has
 * arrived, from 0 to 1.
 */
export const download = async (address: string, path: string, onProgress?: (part: number) => void): Promise<number> => {
  const file = createDownloadResumable(address, path, {}, ({ totalBytesWritten, totalBytesExpectedToWrite: all }) => {
    if (all > 0) onProgress?.(totalBytesWritten / all);
  });
  return (await file.downloadAsync())?.status ?? 0;
};

/** Uploads a file with PUT, and gives the status of the answer. */
export const upload = async (path: string, address: string, type: string): Promise<number> => {
  if (!(await fileSize(path))) throw new Error(`There is nothing in ${path}`);
  const headers = { 'Content-Type': type };
  const uploadType = FileSystemUploadType.BINARY_CONTENT;
  return (await uploadAsync(address, path, { httpMethod: 'PUT', uploadType, headers })).status;
};

export const moveFile = (from: string, to: string) => moveAsync({ from, to });
export const copyFile = (from: string, to: string) => copyAsync({ from, to });
export const removeFile = (path: string) => deleteAsync(path, { idempotent: true });

export const saveToPhotos = (path: string) => saveToLibraryAsync(path);

const cacheFor = (purpose: string) => `${cacheDirectory}${purpose}/`;

/**
 * Moves a picture into the cache, and gives its new URL. `picture` is a file or a "data:" URL. `purpose` is the name of
 * a folder, which `removeCachedPictures` deletes.
 */
export const cachePicture = async (purpose: string, picture: string): Promise<string> => {
  const folder = cacheFor(purpose);
  await makeDirectoryAsync(folder, { intermediates: true });
  const path = `${folder}${Date.now()}.png`;
  const [, data] = picture.split(';base64,');
  if (data) await writeAsStringAsync(path, data, { encoding: 'base64' });
  else await moveAsync({ from: picture, to: path });
  return path;
};

export const removeCachedPictures = (purpose: string) => deleteAsync(cacheFor(purpose), { idempotent: true });

/** A file as a part of a form. It has only those members of a `Blob` that the form uses. */
export const formPart = async (address: string, name: string, type: string): Promise<Blob> =>
  ({ name, type, bytes: async () => new Uint8Array(await new File(address).arrayBuffer()) }) as unknown as Blob;
