/**
 * The app's files, by their paths. They are only in memory. So they are lost when the page closes, unless the user has
 * saved them to the downloads.
 */
const files = new Map<string, Blob>();

export const documentsFolder = 'file:///documents/';

const read = async (path: string) => {
  const file = files.get(path);
  if (file) return file;
  if (/^(data|blob):/.test(path)) return (await fetch(path)).blob();
  throw new Error(`There is no file ${path}`);
};

export const fileSize = async (path: string): Promise<number> => files.get(path)?.size ?? 0;

/** Downloads the whole file in one step, so it never calls `_onProgress`. */
export const download = async (
  address: string,
  path: string,
  _onProgress?: (part: number) => void,
): Promise<number> => {
  const response = await fetch(address);
  files.set(path, await response.blob());
  return response.status;
};

export const upload = async (path: string, address: string, type: string): Promise<number> => {
  const body = await read(path);
  if (!body.size) throw new Error(`There is nothing in ${path}`);
  return (await fetch(address, { method: 'PUT', body, headers: { 'Content-Type': type } })).status;
};

export const copyFile = async (from: string, to: string) => void files.set(to, await read(from));
export const removeFile = async (path: string) => {
  files.delete(path);
  // If the path is the URL of a cached picture, this frees the picture's memory. Other paths are ignored.
  URL.revokeObjectURL(path);
};
export const moveFile = async (from: string, to: string) => {
  await copyFile(from, to);
  await removeFile(from);
};

export const saveToPhotos = async (path: string) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await read(path));
  link.download = path.split('/').pop() ?? '';
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

const cached = new Map<string, string[]>();

export const cachePicture = async (purpose: string, picture: string): Promise<string> => {
  const address = URL.createObjectURL(await read(picture));
  cached.set(purpose, [...(cached.get(purpose) ?? []), address]);
  return address;
};

export const removeCachedPictures = async (purpose: string) => {
  for (const address of cached.get(purpose) ?? []) URL.revokeObjectURL(address);
  cached.delete(purpose);
};

export const formPart = async (address: string, name: string, type: string): Promise<Blob> =>
  new File([await read(address)], name, { type });
