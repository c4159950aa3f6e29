type Listener = () => boolean;

const listeners: Listener[] = [];
const pressesInReserve = 8;
const entry = () => (history.state?.backPresses as number | undefined) ?? 0;
let position = entry();
let reserve = pressesInReserve;

/**
 * The browser's back button needs entries to go back through. It skips those that a page adds without a touch, so
 * each touch lays down enough for several presses.
 */
const fillReserve = () => {
  while (entry() < reserve) history.pushState({ backPresses: entry() + 1 }, '');
  position = entry();
};

const framesWithPage = new WeakSet<EventTarget>();

/** The next page in a frame, as after a bank's form, adds an entry that is gone back through in silence: it is covered. */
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
  // Open windows close on Escape, so the press takes the same way and closes what is on top first.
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

/** Asks the listeners from the last added to the first; one that returns true ends the press. */
export const onBackPress = (listener: Listener) => {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
};

/** A page can't close itself: the app starts anew. */
export const exitApp = () => location.reload();

export const closeApp = exitApp;
