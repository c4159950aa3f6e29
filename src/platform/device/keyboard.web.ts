import { whenIdle } from './idle';

/** A browser tells nothing of its keyboard; this much of the page is lost only to one. */
const leastKeyboardHeight = 150;

const listeners = new Set<(isShown: boolean) => void>();

/** One watcher serves all listeners: to ask for the size of the page lays the page out. */
const watchPage = (page: VisualViewport) => {
  let isShown = false;
  let fullHeight = page.height;
  let width = page.width;
  page.addEventListener('resize', () => {
    fullHeight = page.width === width ? Math.max(fullHeight, page.height) : page.height;
    width = page.width;
    const isNowShown = fullHeight - page.height > leastKeyboardHeight && matchMedia('(pointer: coarse)').matches;
    if (isNowShown === isShown) return;
    isShown = isNowShown;
    for (const listener of [...listeners]) listener(isShown);
  });
};
// At once, the page would be laid out in the middle of its first drawing.
whenIdle(() => window.visualViewport && watchPage(window.visualViewport));

/** Reports true when the on-screen keyboard shows and false when it hides. */
export const onKeyboardChange = (listener: (isShown: boolean) => void) => {
  const own = (isShown: boolean) => listener(isShown);
  listeners.add(own);
  return () => void listeners.delete(own);
};

export const dismissKeyboard = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
};
