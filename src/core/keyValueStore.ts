import { useMemo, useSyncExternalStore } from 'react';
import { clearValues, readValue, removeValue, storedKeys, writeValue } from '@/platform/storage/keyValue';
import { recordError } from '@/platform/vendors/crashReports';
import { parseJSONObjectString } from './values/json';

const followers = new Set<() => void>();
const changed = () => {
  for (const follower of [...followers]) follower();
};

/** Calls `follower` after each change. */
const follow = (follower: () => void) => {
  followers.add(follower);
  return () => {
    followers.delete(follower);
  };
};

type Pair = readonly [key: string, value: unknown];

/**
 * Returns true if the value differs from the stored one. An unchanged value isn't written, because phones write much
 * more slowly than they read.
 */
const write = ([key, value]: Pair) => {
  if (typeof value !== 'string' && typeof value !== 'number' && typeof value !== 'boolean') return false;
  if (readValue(key) === value) return false;
  try {
    writeValue(key, value);
  } catch {
    // Ignore the error, because the caller can go on without the stored value.
  }
  return true;
};

/**
 * Stores the values, and then calls each follower once if any value is new. If a value can't be stored, for example
 * because the device is full, its key keeps the old value.
 */
const multiSet = (pairs?: readonly Pair[] | null) => {
  if (pairs?.filter(write).length) changed();
};

const multiRemove = (keys?: readonly string[] | null) => {
  keys?.forEach(removeValue);
  changed();
};

/** Returns the stored text or number. It returns an empty text if there is none, or if the value is 0 or a boolean. */
const get = (key: string): string | number => {
  const value = readValue(key);
  return typeof value === 'boolean' ? '' : value || '';
};

const getBoolean = (key: string): boolean | undefined => {
  const value = readValue(key);
  return typeof value === 'boolean' ? value : undefined;
};

/**
 * Small values that stay on the device between runs. Take their keys from `storageKeys` or the key settings of
 * `envConfig`.
 */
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

/**
 * Saves the app's state. If a write fails, the error is recorded and the promise rejects. Nothing is thrown outside the
 * promise, because that would close the app.
 */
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
