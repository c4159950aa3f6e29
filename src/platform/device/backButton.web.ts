type Listener = () => boolean;

const listeners: Listener[] = [];
const pressesInReserve = 8;
const entry = () => (history.state?.backPresses as number | undefined) ?? 0;
let position = entry();
let reserve = pressesInReserve;

/**
 * Adds entries to the browser's history, because each press on the back button uses up one. This runs at each touch,
 * because browsers skip entries that a page adds without a touch.
 */
const fillReserve = () => {
  while (entry() < reserve) history.pushState({ backPresses: entry() + 1 }, '');
  position = entry();
};

const framesWithPage = new WeakSet<EventTarget>();

/**
 * If a frame opens a second page, such as a bank's form, the browser's history gets an entry for it. A press on the
 * back button would use up this entry, and the app wouldn't notice the press. So this adds newer entries, which are
 * used up first.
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
  // Firefox skips entries on which the owner touched nothing, so one press can use up all of them.
  if (isBack && !entry()) fillReserve();
  position = entry();
  // Dialogs and sheets close on Escape, so a press on the back button counts as Escape.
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
