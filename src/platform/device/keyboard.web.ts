import type { TextInput } from 'react-native';
import { whenIdle } from './idle';

/** In pixels. If the page loses more height than this, the on-screen keyboard counts as open. */
const leastKeyboardHeight = 150;

const listeners = new Set<(isShown: boolean) => void>();
let isShown = false;

/** All listeners share one watcher, because reading the page's size is slow. */
const watchPage = (page: VisualViewport) => {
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
// Wait until the app is idle, because reading the page's size would slow down the first drawing.
whenIdle(() => window.visualViewport && watchPage(window.visualViewport));

/** Reports true when the on-screen keyboard shows and false when it hides. */
export const onKeyboardChange = (listener: (isShown: boolean) => void) => {
  const own = (isShown: boolean) => listener(isShown);
  listeners.add(own);
  return () => void listeners.delete(own);
};

/** In a browser, the open keyboard never covers the page, because the page becomes shorter. */
export const keyboardTop = () => (isShown ? Number.POSITIVE_INFINITY : undefined);

export const dismissKeyboard = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
};

export const focusField = (field: TextInput | null | undefined) => field?.focus();
