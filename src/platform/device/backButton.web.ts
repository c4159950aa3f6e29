type Listener = () => boolean;

const listeners: Listener[] = [];
const pressesInReserve = 8;
const entry = () => (history.state?.backPresses as number | undefined) ?? 0;
let position = entry();
let reserve = pressesInReserve;

/**
 * The back button needs entries in the browser's history. Browsers skip entries that a page adds without a touch, so
 * each touch adds enough entries for several presses.
 */
const fillReserve = () => {
  while (entry() < reserve) history.pushState({ backPresses: entry() + 1 }, '');
  position = entry();
};

const framesWithPage = new WeakSet<EventTarget>();

/**
 * When a bank's form opens a second page in its frame, the browser adds an entry to the history. If the owner presses
 * back and the browser goes back over this entry, the app doesn't notice the press. So the app adds its own entries
 * after it, because the browser goes back over the newest entries first.
 */
const onLoad = ({ target }: Event) => {
  if (!(target instanceof HTMLIFrameElement)) return;
  if (framesWithPage.has(target)) {
    reserve = entry() + pressesInReserve;
    fillReserve();
  }
  framesWithPage.add(target);
};

const press = () => [...listeners].reverse().some((listener) => listener());

const leaveSite = () => history.go(-entry() - 1);

const onHistoryMove = () => {
  const isBack = entry() < position;
  position = entry();
  // Dialogs and sheets close on Escape. So the back button sends Escape too, and closes the top one first.
  if (isBack) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
};

const onKeyUp = (event: KeyboardEvent) => {
  if (event.key !== 'Escape') return;
  const field = event.target instanceof HTMLElement && event.target.matches('input, textarea') && event.target;
  if (field) field.blur();
  else if (!press() && !event.isTrusted) leaveSite();
};

window.addEventListener('pointerup', fillReserve, true);
document.addEventListener('load', onLoad, true);
window.addEventListener('popstate', onHistoryMove);
window.addEventListener('keyup', onKeyUp);

/** Calls the listeners when the owner presses back, the newest first, until one returns true. */
export const onBackPress = (listener: Listener) => {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
};

/** A page can't close itself, so the app restarts. */
export const exitApp = () => location.reload();

export const closeApp = exitApp;
