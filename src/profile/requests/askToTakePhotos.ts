import { operatingSystem } from '@/platform/device/device';
import { requestOnePermission } from '@/services/permissions';

/**
 * Asks for the permission to use the camera. True if the app may use it. A browser asks when the camera opens, and
 * owners without a camera can choose a photo there.
 */
export const askToTakePhotos = async () =>
  operatingSystem === 'web' || (await requestOnePermission({ android: 'CAMERA', ios: 'CAMERA' })) === 'granted';
