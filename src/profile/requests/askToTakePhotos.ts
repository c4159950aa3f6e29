import { operatingSystem, systemVersion } from '@/platform/device/device';
import { requestOnePermission } from '@/services/permissions';

/** From this Android version on, the app can store photos without a permission. */
const firstFreeVersion = 33;

/**
 * Asks for the permissions to use the camera and to store photos. True if the app is allowed to do both. A browser asks
 * when the camera opens, and owners without a camera can choose a photo there.
 */
export const askToTakePhotos = async () => {
  if (operatingSystem === 'web') return true;
  const camera = await requestOnePermission({ android: 'CAMERA', ios: 'CAMERA' });
  const storage = await requestOnePermission({ android: 'WRITE_EXTERNAL_STORAGE', ios: 'PHOTO_LIBRARY_ADD_ONLY' });
  const isStorageFree = operatingSystem === 'android' && systemVersion >= firstFreeVersion;
  return camera === 'granted' && (isStorageFree || storage === 'granted');
};
