import { cachePicture, removeCachedPictures } from '@/platform/storage/files';
import { recordError } from '@/platform/vendors/crashReports';

const purpose = 'remittance';

/** Customers' signatures and IDs stay on the phone for as long as the remittance that needs them. */
export const keepPicture = (picture: string) => cachePicture(purpose, picture);

export const removePictures = () => removeCachedPictures(purpose).catch(recordError);
