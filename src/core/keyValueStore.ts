import { useMemo, useSyncExternalStore } from 'react';
import { clearValues, readValue, removeValue, storedKeys, writeValue } from '@/platform/storage/keyValue';
import { recordError } from '@/platform/vendors/crashReports';
import { parseJSONObjectString } from './values/json';

const followers = new Set<() => void>();
const changed = () => {
  for (const follower of [...followers]) follower();
};

/** Calls it after each change. */
const follow = (follower: () => void) => {
  followers.add(follower);
  return () => {
    followers.delete(follower);
  };
};

type Pair = readonly [key: string, value: unknown];

/**
 * Tells whether anything has changed. A phone takes much longer to write than to read, and what comes at a start is
 * mostly what came at the last one.
 */
const write = ([key, value]: Pair) => {
  if (typeof value !== 'string' && typeof value !== 'number' && typeof value !== 'boolean') return false;
  if (readValue(key) === value) return false;
  try {
    writeValue(key, value);
  } catch {
    // The caller goes on without the saved value.
  }
  return true;
};

/** A value that can't be stored, and a full device, leave the key as it was. Followers hear once of all changes. */
const multiSet = (pairs?: readonly Pair[] | null) => {
  if (pairs?.filter(write).length) changed();
};

const multiRemove = (keys?: readonly string[] | null) => {
  keys?.forEach(removeValue);
  changed();
};

/** The stored text, or a number that isn't 0; else an empty text. */
const get = (key: string): string | number => {
  const value = readValue(key);
  return typeof value === 'boolean' ? '' : value || '';
};

const getBoolean = (key: string): boolean | undefined => {
  const value = readValue(key);
  return typeof value === 'boolean' ? value : undefined;
};

/** Small values kept on the device between runs. Name keys by `storageKeys` or the key settings of `envConfig`. */
export const keyValueStore = {
  set: (key: string, value: unknown) => multiSet([[key, value]]),
  get,
  getBoolean,
  deleteItem: (key: string) => multiRemove([key]),
  multiSet,
  multiGet: (keys?: readonly string[] | null) => keys?.map((key) => [key, get(key)] as const) ?? [],
  multiRemove,
  getJSONObject: <T extends object = Record<string, unknown>>(key: string) => parseJSONObjectString<T>(get(key)),
  keys: storedKeys,
  follow,
  clearAll: () => {
    clearValues();
    changed();
  },
};

const settle = <T>(work: () => T): Promise<T> => {
  try {
    return Promise.resolve(work());
  } catch (error) {
    recordError(error);
    return Promise.reject(error);
  }
};

/** Where the app's state is saved. A write that fails is reported and rejected: thrown, it would end the app. */
export const persistStorageAdapter = {
  setItem: (key: string, value: string) =>
    settle(() => {
      writeValue(key, value);
      return true;
    }),
  getItem: (key: string) =>
    settle(() => {
      const value = readValue(key);
      return typeof value === 'string' ? value : undefined;
    }),
  removeItem: (key: string) => settle(() => removeValue(key)),
};

/** The value under a key; the calling component redraws when it changes. */
export const useStoredValue = (key: string) => useSyncExternalStore(follow, () => get(key));

/** The record under a key; the calling component redraws when it changes. */
export const useStoredRecord = <T extends object = Record<string, unknown>>(key: string): Partial<T> => {
  const text = useStoredValue(key);
  return useMemo(() => parseJSONObjectString<T>(text), [text]);
};
