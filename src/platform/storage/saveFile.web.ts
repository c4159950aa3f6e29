import { saveToPhotos } from './files';

/** A browser has a folder for downloads. The file keeps the name that it has in its path. */
export const saveFile = async (path: string, _name: string, _type: string): Promise<boolean> => {
  await saveToPhotos(path);
  return true;
};
