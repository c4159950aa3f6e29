import { useEffect, useLayoutEffect, useRef } from 'react';

/**
 * Put it inside a dialog or sheet. When the dialog closes, the focus returns to the element that opened it. If another
 * field has the focus by then, that field keeps it, and its keyboard stays open.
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
