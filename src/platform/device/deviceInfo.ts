import { getAndroidId } from 'expo-application';

/** The system's id of this device. Empty if there is none. */
export const readDeviceId = (): string => getAndroidId() ?? '';
