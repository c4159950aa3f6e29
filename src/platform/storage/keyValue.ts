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
    return null; // the phone can't decrypt the key, for example after a backup was restored on a new phone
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
      // The phone can't save the encryption key, so all values are lost when the app ends.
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

/** Earlier versions stored everything unencrypted. This moves their values into the encrypted store. */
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
