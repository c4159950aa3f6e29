import { endedSessions, gateNow, onSignedOut } from './session';

/**
 * In milliseconds. A draft expires after this time. Otherwise, the owner could take it for the data of the next
 * customer.
 */
const longestWait = 30 * 60_000;

/** The drafts by the names of their forms. They are kept in memory only, and for one account. */
const waiting = new Map<string, { typed: unknown; until: number }>();
onSignedOut(() => waiting.clear());

let typedAt = 0;
/** Call it when the owner types in a field that no `useDraft` holds. */
export const noteTyping = () => {
  typedAt = Date.now();
};

export const draftOf = (form: string) => {
  const draft = waiting.get(form);
  return draft && Date.now() <= draft.until ? draft : undefined;
};

/** True if a draft waits for its owner to open the form again. */
export const hasDrafts = () => [...waiting.keys()].some(draftOf);

/** True if `name` is this form or one of its parts. For example, "debt 2 note" is a part of "debt 2". */
const belongsTo = (form: string, name: string) => `${name} `.startsWith(`${form} `);

const forgetDrafts = (form: string) => {
  for (const name of waiting.keys()) if (belongsTo(form, name)) waiting.delete(name);
};

export interface OpenForm {
  form: string;
  read: () => unknown;
  /** The session in which the form was opened. It is missing if nobody was signed in. */
  session?: number;
  isSaved?: boolean;
  /**
   * The screen that was open when a link opened another one. This field is empty again once the owner is back there.
   */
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
  // If the owner is still in the app, they have left the form on purpose.
  if (gateNow() === 'open') forgetDrafts(open.form);
  else keep(open);
};

/**
 * Call it when a link opens another screen. It keeps the drafts of all open forms. Otherwise, the drafts would be lost
 * if the forms close before the owner comes back.
 */
export const keepDraftsUnderLink = (screen: string | undefined) => {
  for (const open of openForms) {
    if (open.leftFrom) continue;
    keep(open);
    open.leftFrom = screen;
  }
};

/**
 * Call it when the owner is back at the screen that was open before the link. From then on, a draft is removed when the
 * owner leaves its form.
 */
export const goOnAt = (screen: string | undefined) => {
  for (const open of openForms) if (open.leftFrom === screen) open.leftFrom = undefined;
};

/** The typed data is saved or paid, so remove the draft. Otherwise the owner could send the same data again. */
export const setDraftSaved = (form: string) => {
  for (const open of openForms) if (belongsTo(form, open.form)) open.isSaved = true;
  forgetDrafts(form);
};
