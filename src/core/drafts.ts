import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { endedSessions, gateNow, onSignedOut } from './session';

/** In milliseconds. After that the next customer may stand there, for whom it would be taken. */
const longestWait = 30 * 60_000;

/** By the form and what it is about. Kept in memory alone, and for one account. */
const waiting = new Map<string, { typed: unknown; until: number }>();
onSignedOut(() => waiting.clear());

let typedAt = 0;
/** For entries that no `useDraft` holds. */
export const noteTyping = () => {
  typedAt = Date.now();
};

const draftOf = (form: string) => {
  const draft = waiting.get(form);
  return draft && Date.now() <= draft.until ? draft : undefined;
};

/** Whether anything waits for its owner to sign in again. */
export const hasDrafts = () => [...waiting.keys()].some(draftOf);

/** Whether it is that form, or one of its parts. */
const belongsTo = (form: string, name: string) => `${name} `.startsWith(`${form} `);

const forgetDrafts = (form: string) => {
  for (const name of waiting.keys()) if (belongsTo(form, name)) waiting.delete(name);
};

/** One for each open form. */
const marks = new Set<{ form: string; isSaved: boolean }>();

/** What was typed is saved or paid: it must not come back to be so once more. */
export const setDraftSaved = (form: string) => {
  for (const mark of marks) if (belongsTo(form, mark.form)) mark.isSaved = true;
  forgetDrafts(form);
};

interface Holder<T> {
  read: () => T;
  restore?: (typed: T) => void;
  /** Changes with each entry. */
  typed?: T;
}

/** For a form whose values live outside of it: `read` gives what was typed, and `restore` puts it back. */
export const useDraftElsewhere = <T>(form: string, { read, restore, typed }: Holder<T>) => {
  // What is typed before a sign-in belongs to no account yet.
  const [session] = useState(() => (gateNow() === 'open' ? endedSessions() : undefined));
  const mark = useRef({ form, isSaved: false }).current;
  const begin = useEffectEvent(() => {
    mark.form = form;
    marks.add(mark);
    const draft = draftOf(form);
    if (draft) restore?.(draft.typed as T);
    waiting.delete(form);
  });
  const end = useEffectEvent(() => {
    marks.delete(mark);
    // With an open gate, owners have left by themselves.
    if (gateNow() === 'open') return forgetDrafts(form);
    if (session === endedSessions() && !mark.isSaved)
      waiting.set(form, { typed: read(), until: typedAt + longestWait });
  });
  useLayoutEffect(() => {
    begin();
    return () => end();
  }, [form]);
  useLayoutEffect(() => {
    mark.isSaved = false;
    noteTyping();
  }, [typed]);
  return () => setDraftSaved(form);
};

/**
 * As `useState`, for what owners type: if their sign-in ends, it waits until they open the form again. `form` also
 * names what the form is about, as its customer: it must not show for another. That of a part begins with the name of
 * the whole, and is left with it. Never for codes or passwords.
 *
 * The third function is for what must not be saved twice: it says that the draft is saved, also once the form is gone.
 */
export const useDraft = <T>(form: string, initial: T | (() => T)) => {
  const [typed, setTyped] = useState<T>(() => {
    const draft = draftOf(form);
    if (draft) return draft.typed as T;
    return initial instanceof Function ? initial() : initial;
  });
  const setSaved = useDraftElsewhere(form, { read: () => typed, typed });
  return [typed, setTyped, setSaved] as const;
};
