import { saveToPhotos } from './files';

/** Saves the file to the browser's downloads, under the name in its path. */
export const saveFile = async (path: string, _name: string, _type: string): Promise<boolean> => {
  await saveToPhotos(path);
  return true;
};
