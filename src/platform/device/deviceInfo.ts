import { getAndroidId } from 'expo-application';

/** The id that the system gives this device; empty where it gives none. */
export const readDeviceId = (): string => getAndroidId() ?? '';
