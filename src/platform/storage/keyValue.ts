import { getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV } from 'react-native-mmkv';
import { uniqueId } from '@/platform/device/uniqueId';
import { fromTypedText, type StoredValue, toTypedText } from './typedText';

const id = 'storeline';
const plainId = 'mmkv.default';
const keyName = 'storeline.storeKey';

const savedKey = () => {
  try {
    return getItem(keyName);
  } catch {
    return null; // the key store can't open it any more, as after a restore on another phone
  }
};

const openStore = () => {
  let encryptionKey = savedKey();
  if (!encryptionKey) {
    if (existsMMKV(id)) deleteMMKV(id);
    encryptionKey = uniqueId().replaceAll('-', '');
    try {
      setItem(keyName, encryptionKey);
    } catch {
      // A phone whose key store is broken forgets everything with the end of the app.
    }
  }
  return createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
};

const store = openStore();

export const readValue = (key: string) => fromTypedText(store.getString(key));
export const writeValue = (key: string, value: StoredValue) => store.set(key, toTypedText(value));
export const removeValue = (key: string) => {
  store.remove(key);
};
export const storedKeys = (): readonly string[] => store.getAllKeys();
export const clearValues = () => store.clearAll();

/** Earlier versions kept everything in the clear. Their entries move over once, and the open store goes. */
const adoptPlainStore = () => {
  if (!existsMMKV(plainId)) return;
  const plain = createMMKV({ id: plainId });
  for (const key of plain.getAllKeys()) {
    if (store.contains(key)) continue;
    writeValue(key, plain.getString(key) || plain.getNumber(key) || plain.getBoolean(key) || '');
  }
  deleteMMKV(plainId);
};
adoptPlainStore();
