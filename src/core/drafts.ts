import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useScreenReturn } from './screenFocus';
import { endedSessions, gateNow } from './session';
import { beginDraft, draftOf, endDraft, noteTyping, type OpenForm, setDraftSaved } from './waitingDrafts';

interface Holder<T> {
  read: () => T;
  restore?: (typed: T) => void;
  /** Changes with each entry. */
  typed?: T;
}

/** For a form whose values live outside of it: `read` gives what was typed, and `restore` puts it back. */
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
    open.leftFrom = undefined;
  });
  useLayoutEffect(() => {
    open.isSaved = false;
    noteTyping();
  }, [typed, open]);
  return () => setDraftSaved(form);
};

/**
 * As `useState`, for what owners type: if their sign-in ends, or a link has led them away, it waits until they open the
 * form again. `form` also names what the form is about, as its customer: it must not show for another. That of a part
 * begins with the name of the whole, and is left with it. Never for codes or passwords.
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
