import { keyValueStore } from '@/core/keyValueStore';

export const taxNumberLength = 15;

/** Whether a number is written as the services want it. Without a pattern that can be read, they judge alone. */
export const isTaxNumber = (text: string) => {
  try {
    return new RegExp(String(keyValueStore.get('gstin_regex'))).test(text);
  } catch {
    return true;
  }
};
