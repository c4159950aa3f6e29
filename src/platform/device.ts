import { brand, getMaxMemoryAsync, modelName } from 'expo-device';
import { Platform } from 'react-native';

export const deviceBrand = brand ?? '';
export const deviceModel = modelName ?? '';
export const operatingSystem: string = Platform.OS;

/** The memory that the app may use, in bytes. It fails where the device doesn't tell. */
export const readMaximumMemory = () => getMaxMemoryAsync();
