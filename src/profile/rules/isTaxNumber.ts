import { keyValueStore } from '@/core/keyValueStore';

export const taxNumberLength = 15;

/** True if a tax number matches the server's pattern. If that pattern is invalid, this is true for every text. */
export const isTaxNumber = (text: string) => {
  try {
    return new RegExp(String(keyValueStore.get('gstin_regex'))).test(text);
  } catch {
    return true;
  }
};
