import { useRef } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { useDraft } from '@/core/drafts';
import { keyValueStore } from '@/core/keyValueStore';
import { gateNow } from '@/core/session';
import { toJSONStringify } from '@/core/values/json';

const { SIGN_UP_DRAFT } = storageKeys;
const kept = () => keyValueStore.getJSONObject(SIGN_UP_DRAFT);
/** False for a signed-in store, which completes its profile with the same forms. */
const isSignUp = () => gateNow() !== 'open';

/**
 * Returns the values of a sign-up form, and a function that changes some of them. The phone keeps the values until the
 * sign-up ends or somebody signs in.
 */
export const useSignUpDraft = <T extends object>(form: string, begin: (kept?: T) => T) => {
  const [values, setValues] = useDraft(form, () => begin(isSignUp() ? (kept()[form] as T | undefined) : undefined));
  // Two fields may change before the next render, so keep the latest values in a ref.
  const latest = useRef(values);
  const change = (changed: Partial<T>) => {
    latest.current = { ...latest.current, ...changed };
    setValues(latest.current);
    if (isSignUp()) keyValueStore.set(SIGN_UP_DRAFT, toJSONStringify({ ...kept(), [form]: latest.current }));
  };
  return [values, change] as const;
};

export const dropSignUpDraft = () => keyValueStore.deleteItem(SIGN_UP_DRAFT);
