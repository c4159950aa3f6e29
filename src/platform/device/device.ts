import { brand, getMaxMemoryAsync, modelName } from 'expo-device';
import { Platform } from 'react-native';

export const deviceBrand = brand ?? '';
export const deviceModel = modelName ?? '';
export const operatingSystem: string = Platform.OS;
/** On Android, this is the API level. */
export const systemVersion = Number(Platform.Version);

/** The memory that the app may use, in bytes. Undefined if the device doesn't report it. */
export const readMaximumMemory = (): Promise<number | undefined> => getMaxMemoryAsync();
