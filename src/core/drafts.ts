import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useScreenReturn } from './screenFocus';
import { endedSessions, gateNow } from './session';
import { beginDraft, draftOf, endDraft, noteTyping, type OpenForm, setDraftSaved } from './waitingDrafts';

interface Holder<T> {
  read: () => T;
  restore?: (typed: T) => void;
  /** Any value that changes each time the owner types. A draft expires some time after the last change. */
  typed?: T;
}

/**
 * Keeps drafts for a form that stores its values elsewhere. `read` gives the typed values, and `restore` puts them
 * back.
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
 * Like `useState`, for text that the owner types. If the sign-in ends or a link opens another screen, the text waits as
 * a draft until the owner opens the form again. `form` names the form and its subject, such as the customer, so that a
 * draft never shows for another one. If parts of a form have drafts of their own, begin their names with the form's
 * name: "debt 2" and "debt 2 note". When the owner leaves the form, all of them are removed. Never use this for codes
 * or passwords. Call the third returned value when the text is saved, even if the form has closed. It removes the
 * draft, so that nothing is saved twice.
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
