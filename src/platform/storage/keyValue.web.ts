import { deviceKeys } from '@/contract/names/storageKeys';
import { fromTypedText, type StoredValue, toTypedText } from './typedText';

/**
 * A browser stores everything unencrypted. So the values of an account are deleted when the tab closes. Otherwise,
 * somebody could read them later on a shared computer.
 */
const storageOf = (key: string) => (deviceKeys.includes(key) ? localStorage : sessionStorage);
const prefix = 'storeline:';

export const readValue = (key: string) => fromTypedText(storageOf(key).getItem(prefix + key));
export const writeValue = (key: string, value: StoredValue) => storageOf(key).setItem(prefix + key, toTypedText(value));
export const removeValue = (key: string) => storageOf(key).removeItem(prefix + key);
export const storedKeys = (): readonly string[] =>
  [localStorage, sessionStorage]
    .flatMap(Object.keys)
    .filter((key) => key.startsWith(prefix))
    .map((key) => key.slice(prefix.length));
export const clearValues = () => storedKeys().forEach(removeValue);
