import { useEffect, useLayoutEffect, useRef } from 'react';

/**
 * Stands in a window over the screen. One that goes gives the focus back to what has opened it: a field that was given
 * the focus meanwhile, by its owner or by the screen that comes next, gets it all the same, and with it the keyboard.
 */
export const FocusKeeper = () => {
  const mark = useRef<HTMLElement>(null);
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => {
    const frame = mark.current?.closest('[aria-modal]');
    const note = ({ target }: FocusEvent) => {
      if (target instanceof HTMLInputElement && !frame?.contains(target)) field.current = target;
    };
    document.addEventListener('focus', note, true);
    return () => {
      document.removeEventListener('focus', note, true);
      const { activeElement } = document;
      if (activeElement !== field.current && !frame?.contains(activeElement)) field.current = null;
    };
  }, []);
  useEffect(
    () => () => {
      if (field.current !== document.activeElement) field.current?.focus();
    },
    [],
  );
  return <i ref={mark} hidden />;
};
