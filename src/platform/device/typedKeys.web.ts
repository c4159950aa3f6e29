import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import { useEffectEvent } from 'use-effect-event';

/** True if no dialog and no other screen lies over the keypad. */
const isInFront = (keypad: Element) => {
  const { left, top, width, height } = keypad.getBoundingClientRect();
  const [x, y] = [left + width / 2, top + height / 2];
  // While a sheet slides in, its keypad is still below the window. Then the sheet's backdrop has to be in front.
  if (y >= innerHeight) keypad = keypad.closest('[aria-modal]') ?? keypad;
  return keypad.contains(document.elementFromPoint(x, Math.min(y, innerHeight - 1)));
};

/** Without this, a key that was clicked would get the focus, and Enter would press it again. */
const keepFocus = (event: Event) => event.preventDefault();

/** Calls `onKey` for each key that is typed on a computer while the keypad is in front and no field has the focus. */
export const useTypedKeys = (keypad: RefObject<View | null>, onKey: (key: string) => void) => {
  const tell = useEffectEvent(onKey);
  useEffect(() => {
    const element = keypad.current as unknown as HTMLElement;
    const hear = (event: KeyboardEvent) => {
      const { key, target, ctrlKey, metaKey, altKey } = event;
      if (ctrlKey || metaKey || altKey || !/^([\d.]|Backspace|Enter)$/.test(key)) return;
      if (!(target instanceof HTMLElement) || target.matches('input, textarea')) return;
      // Enter presses a button that the owner has reached by the Tab key.
      if ((key === 'Enter' && target.tabIndex >= 0) || !isInFront(element)) return;
      event.preventDefault();
      tell(key);
    };
    const listening = new AbortController();
    const { signal } = listening;
    addEventListener('keydown', hear, { capture: true, signal });
    element.addEventListener('mousedown', keepFocus, { signal });
    return () => listening.abort();
  }, [keypad]);
};
