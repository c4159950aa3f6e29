import { useState } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { toJSONStringify } from '@/core/values/json';

const { SIGN_UP_DRAFT } = storageKeys;
const kept = () => keyValueStore.getJSONObject(SIGN_UP_DRAFT);

/** State of a sign-up form that outlives the app's end: what was typed is there again until the sign-up ends or somebody signs in. */
export const useSignUpDraft = <T>(form: string, begin: (kept?: T) => T) => {
  const [value, setValue] = useState(() => begin(kept()[form] as T | undefined));
  const keep = (next: T) => {
    setValue(next);
    keyValueStore.set(SIGN_UP_DRAFT, toJSONStringify({ ...kept(), [form]: next }));
  };
  return [value, keep] as const;
};

export const dropSignUpDraft = () => keyValueStore.deleteItem(SIGN_UP_DRAFT);
