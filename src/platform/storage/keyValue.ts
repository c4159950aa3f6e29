import { getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import { type HybridObject, NitroModules } from 'react-native-nitro-modules';
import { uniqueId } from '@/platform/device/uniqueId';
import { fromTypedText, type StoredValue, toTypedText } from './typedText';

const id = 'storeline';
const plainId = 'mmkv.default';
const keyName = 'storeline.storeKey';

/** A busy phone may fail to decrypt the key once. Without the key, all values are lost, so this tries three times. */
const savedKey = (tries = 3): string | null => {
  try {
    return getItem(keyName);
  } catch {
    return tries > 1 ? savedKey(tries - 1) : null;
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

interface StoreFactory extends HybridObject<{ android: 'c++' }> {
  createMMKV: (options: { id: string }) => MMKV;
}

/** Earlier versions stored everything unencrypted. This moves their values into the encrypted store. */
const adoptPlainStore = () => {
  if (!existsMMKV(plainId)) return;
  // The library's own `createMMKV` also adds listeners. They would use the store after it is deleted, and the app would
  // crash.
  const plain = NitroModules.createHybridObject<StoreFactory>('MMKVFactory').createMMKV({ id: plainId });
  const values = plain
    .getAllKeys()
    .filter((key) => !store.contains(key))
    .map((key) => [key, plain.getString(key) || plain.getNumber(key) || plain.getBoolean(key) || ''] as const);
  const areAdopted = () => {
    try {
      for (const [key, value] of values) writeValue(key, value);
      return true;
    } catch {
      return false; // the phone is full
    }
  };
  const hadRoom = areAdopted();
  deleteMMKV(plainId);
  // The deleted store has made room. If that isn't enough, the owner has to sign in again.
  if (!hadRoom && !areAdopted()) clearValues();
};
adoptPlainStore();
