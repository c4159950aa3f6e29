import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { gateNow, onSignedOut } from './session';

/** By the form and what it is about. Kept in memory alone, and for one account. */
const waiting = new Map<string, unknown>();
onSignedOut(() => waiting.clear());

/** For a form whose values live outside of it: `read` gives what was typed, if anything, and `restore` puts it back. */
export const useDraftElsewhere = <T>(form: string, read: () => T | undefined, restore?: (typed: T) => void) => {
  const isSaved = useRef(false);
  const begin = useEffectEvent(() => {
    if (waiting.has(form)) restore?.(waiting.get(form) as T);
    waiting.delete(form);
  });
  const end = useEffectEvent(() => {
    const gate = gateNow();
    const typed = read();
    // With an open gate, owners have left by themselves.
    if (gate !== 'open' && gate !== 'signedOut' && !isSaved.current && typed !== undefined) waiting.set(form, typed);
  });
  useLayoutEffect(() => {
    begin();
    return () => end();
  }, [form]);
  return () => {
    isSaved.current = true;
    waiting.delete(form);
  };
};

/**
 * As `useState`, for what owners type: if their sign-in ends, it waits until they open the form again. `form` also
 * names what the form is about, as its customer: it must not show for another. Never for codes or passwords.
 *
 * The third function is for what must not be saved twice: it says that the draft is saved, also once the form is gone.
 */
export const useDraft = <T>(form: string, initial: T | (() => T)) => {
  const [typed, setTyped] = useState<T>(() => {
    if (waiting.has(form)) return waiting.get(form) as T;
    return initial instanceof Function ? initial() : initial;
  });
  const setSaved = useDraftElsewhere(form, () => typed);
  return [typed, setTyped, setSaved] as const;
};
