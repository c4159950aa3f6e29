import { useRef, useState } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { toJSONStringify } from '@/core/values/json';

const { SIGN_UP_DRAFT } = storageKeys;
const kept = () => keyValueStore.getJSONObject(SIGN_UP_DRAFT);

/**
 * The values of a sign-up form, which outlive the app's end: what was typed is there again until the sign-up ends or
 * somebody signs in. A change names only what it changes.
 */
export const useSignUpDraft = <T extends object>(form: string, begin: (kept?: T) => T) => {
  const [values, setValues] = useState(() => begin(kept()[form] as T | undefined));
  // On a slow phone two fields may change before the first change is drawn.
  const latest = useRef(values);
  const change = (changed: Partial<T>) => {
    latest.current = { ...latest.current, ...changed };
    setValues(latest.current);
    keyValueStore.set(SIGN_UP_DRAFT, toJSONStringify({ ...kept(), [form]: latest.current }));
  };
  return [values, change] as const;
};

export const dropSignUpDraft = () => keyValueStore.deleteItem(SIGN_UP_DRAFT);
