import { operatingSystem, systemVersion } from '@/platform/device/device';
import { requestOnePermission } from '@/services/permissions';

/** From here on the camera's picture needs no leave to be stored. */
const firstFreeVersion = 33;

/** The camera and, where the system guards it, the place for its pictures. Both are always asked for. */
export const mayTakePhoto = async () => {
  const camera = await requestOnePermission({ android: 'CAMERA', ios: 'CAMERA' });
  const storage = await requestOnePermission({ android: 'WRITE_EXTERNAL_STORAGE', ios: 'PHOTO_LIBRARY_ADD_ONLY' });
  const isStorageFree = operatingSystem === 'android' && systemVersion >= firstFreeVersion;
  return camera === 'granted' && (isStorageFree || storage === 'granted');
};
