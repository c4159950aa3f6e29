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

export const draftOf = (form: string) => {
  const draft = waiting.get(form);
  return draft && Date.now() <= draft.until ? draft : undefined;
};

/** Whether anything waits for its owner to open a form again. */
export const hasDrafts = () => [...waiting.keys()].some(draftOf);

/** Whether it is that form, or one of its parts. */
const belongsTo = (form: string, name: string) => `${name} `.startsWith(`${form} `);

const forgetDrafts = (form: string) => {
  for (const name of waiting.keys()) if (belongsTo(form, name)) waiting.delete(name);
};

export interface OpenForm {
  form: string;
  read: () => unknown;
  /** The session in which it was opened; none before a sign-in, when what is typed belongs to no account yet. */
  session?: number;
  isSaved?: boolean;
  /** The screen from which a link has led away, until its owner comes back to it or to the form. */
  leftFrom?: string;
}
const openForms = new Set<OpenForm>();

const keep = ({ form, read, session, isSaved }: OpenForm) => {
  if (session === endedSessions() && !isSaved) waiting.set(form, { typed: read(), until: typedAt + longestWait });
};

export const beginDraft = (open: OpenForm) => {
  openForms.add(open);
  waiting.delete(open.form);
};

export const endDraft = (open: OpenForm) => {
  openForms.delete(open);
  if (open.leftFrom) return;
  // With an open gate, owners have left by themselves.
  if (gateNow() === 'open') forgetDrafts(open.form);
  else keep(open);
};

/** A link leads away from all open forms. What the owner opens from there may close them. */
export const keepDraftsUnderLink = (screen: string | undefined) => {
  for (const open of openForms) {
    if (open.leftFrom) continue;
    keep(open);
    open.leftFrom = screen;
  }
};

/** Owners who are back at a screen go on there. If they give up what they do, the forms below go with it. */
export const goOnAt = (screen: string | undefined) => {
  for (const open of openForms) if (open.leftFrom === screen) open.leftFrom = undefined;
};

/** What was typed is saved or paid: it must not come back to be so once more. */
export const setDraftSaved = (form: string) => {
  for (const open of openForms) if (belongsTo(form, open.form)) open.isSaved = true;
  forgetDrafts(form);
};
