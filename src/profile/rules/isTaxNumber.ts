import { keyValueStore } from '@/core/keyValueStore';

export const taxNumberLength = 15;

/**
 * True if a tax number has the form that the services want. If the pattern for it is broken, every number passes here,
 * and only the services check it.
 */
export const isTaxNumber = (text: string) => {
  try {
    return new RegExp(String(keyValueStore.get('gstin_regex'))).test(text);
  } catch {
    return true;
  }
};
