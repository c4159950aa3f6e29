import { deviceKeys } from '@/contract/names/storageKeys';
import { fromTypedText, type StoredValue, toTypedText } from './typedText';

const prefix = 'storeline:';

type Values = Record<string, string>;

/** Stands in for a storage that the browser blocks. Its values are lost when the page closes. */
const inMemory = () =>
  Object.create({
    getItem(this: Values, key: string) {
      return this[key] ?? null;
    },
    setItem(this: Values, key: string, value: string) {
      this[key] = value;
    },
    removeItem(this: Values, key: string) {
      delete this[key];
    },
  }) as Storage;

const open = (name: 'localStorage' | 'sessionStorage') => {
  try {
    const storage = globalThis[name];
    storage.getItem(prefix); // throws if there is no storage
    return storage;
  } catch {
    return inMemory();
  }
};
const lasting = open('localStorage');
const ofTab = open('sessionStorage');

/**
 * A browser stores everything unencrypted. So the values of an account are deleted when the tab closes. Otherwise,
 * somebody could read them later on a shared computer.
 */
const storageOf = (key: string) => (deviceKeys.includes(key) ? lasting : ofTab);

export const readValue = (key: string) => fromTypedText(storageOf(key).getItem(prefix + key));
export const writeValue = (key: string, value: StoredValue) => storageOf(key).setItem(prefix + key, toTypedText(value));
export const removeValue = (key: string) => storageOf(key).removeItem(prefix + key);
export const storedKeys = (): readonly string[] =>
  [lasting, ofTab]
    .flatMap(Object.keys)
    .filter((key) => key.startsWith(prefix))
    .map((key) => key.slice(prefix.length));
export const clearValues = () => storedKeys().forEach(removeValue);
