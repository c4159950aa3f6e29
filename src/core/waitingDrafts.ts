import { keptOverReload } from '@/platform/device/pageUpdate';
import { keepWhileCovered } from './coveredScreens';
import { endedSessions, gateNow, onSignedOut } from './session';

/**
 * In milliseconds. A draft expires if the owner hasn't typed for this long. By then, the owner may be serving another
 * customer, and could think that the old draft belongs to that customer.
 */
const longestWait = 30 * 60_000;

/**
 * The drafts, with the names of their forms as keys. The app keeps them only in memory, until the owner signs out. If
 * the page loads itself again, the new page gets them.
 */
const waiting = new Map<string, { typed: unknown; until: number }>(keptOverReload.drafts as []);
onSignedOut(() => waiting.clear());

let typedAt = 0;
/**
 * Remembers when the owner last typed, because drafts expire some time after that. `useDraft` calls this function
 * itself. Forms without `useDraft` have to call it.
 */
export const noteTyping = () => {
  typedAt = Date.now();
};

export const draftOf = (form: string) => {
  const draft = waiting.get(form);
  return draft && Date.now() <= draft.until ? draft : undefined;
};

/** True if the app has a draft that hasn't expired. */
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
  /** True while the form is covered by a screen that a link has opened. */
  isCovered?: boolean;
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
  if (open.isCovered) return;
  // "open" means that the owner can use the app, and has left the form on purpose. Then remove the draft. Otherwise the
  // app has closed the form, for example to ask for the MPIN, so keep the draft.
  if (gateNow() === 'open') forgetDrafts(open.form);
  else keep(open);
};

// After a link has opened another screen, the owner may never come back to the forms below it. So save the drafts of
// all open forms when the link opens.
keepWhileCovered(
  () => {
    const forms = [...openForms].filter(({ isCovered }) => !isCovered);
    for (const open of forms) {
      keep(open);
      open.isCovered = true;
    }
    return forms;
  },
  (forms) => {
    for (const open of forms) open.isCovered = false;
  },
);

/** Returns all drafts, with those of the open forms, so that a reload of the page can keep them. */
export const draftsToKeep = () => {
  for (const open of openForms) if (!open.isCovered) keep(open);
  return [...waiting];
};

/**
 * Removes the draft of a form after its content was saved or paid. Otherwise the owner could send the same content
 * again.
 */
export const setDraftSaved = (form: string) => {
  for (const open of openForms) if (belongsTo(form, open.form)) open.isSaved = true;
  forgetDrafts(form);
};
