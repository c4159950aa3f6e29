import { useLayoutEffect, useRef, useState } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { useScreenReturn } from './screenFocus';
import { endedSessions, gateNow } from './session';
import { beginDraft, draftOf, endDraft, noteTyping, type OpenForm, setDraftSaved } from './waitingDrafts';

interface Holder<T> {
  read: () => T;
  restore?: (typed: T) => void;
  /** Pass a value that changes after each keystroke, so that the draft doesn't expire while the owner is typing. */
  typed?: T;
}

/**
 * Keeps drafts for a form that has its own state and doesn't use `useDraft`. `read` returns the typed values, and
 * `restore` puts them back into the form.
 */
export const useDraftElsewhere = <T>(form: string, { read, restore, typed }: Holder<T>) => {
  const readNow = useEffectEvent(read);
  const [session] = useState(() => (gateNow() === 'open' ? endedSessions() : undefined));
  const open = useRef<OpenForm>({ form, read: readNow, session }).current;
  const begin = useEffectEvent(() => {
    const draft = draftOf(form);
    if (draft) restore?.(draft.typed as T);
    open.form = form;
    beginDraft(open);
  });
  useLayoutEffect(() => {
    begin();
    return () => endDraft(open);
  }, [form, open]);
  useScreenReturn(() => {
    open.isCovered = false;
  });
  useLayoutEffect(() => {
    open.isSaved = false;
    noteTyping();
  }, [typed, open]);
  return () => setDraftSaved(form);
};

/**
 * Like `useState`, but for text that the owner types into a form. If the owner has to sign in again, or if a link opens
 * another screen, the text is still there when the owner opens the form again. Never use this for codes or passwords.
 *
 * `form` is the name of the draft, such as "debt 2". If a part of this form has its own draft, the name of that draft
 * begins in the same way, such as "debt 2 note".
 *
 * The third returned value is a function that removes the draft. Call it when the text is saved. Otherwise the owner
 * could save the same text twice.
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
