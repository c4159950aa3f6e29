import { cachePicture, removeCachedPictures } from '@/platform/storage/files';
import { recordError } from '@/platform/vendors/crashReports';

const purpose = 'remittance';

/** Stores a customer's signature or ID. The pictures are deleted after the remittance, or when the next one begins. */
export const keepPicture = (picture: string) => cachePicture(purpose, picture);

export const removePictures = () => removeCachedPictures(purpose).catch(recordError);
