import { useEffect, useLayoutEffect, useRef } from 'react';

/**
 * Stands in a window over the screen. One that goes gives the focus back to what has opened it; a field of the next
 * window that the owner types in by then keeps it, and with it the keyboard.
 */
export const FocusKeeper = () => {
  const inUse = useRef<Element>(null);
  useLayoutEffect(
    () => () => {
      inUse.current = document.activeElement;
    },
    [],
  );
  useEffect(
    () => () => {
      const field = inUse.current;
      if (field instanceof HTMLInputElement && field.isConnected && field !== document.activeElement) field.focus();
    },
    [],
  );
  return null;
};
