import { useEffect, useLayoutEffect, useRef } from 'react';

/** The page, and the open dialogs and sheets in the order in which they got the focus. */
let layers = [document.getElementById('root')];

/** Chrome on Android lets screen readers leave a dialog. So this hides all that lies beneath the last one from them. */
const hideBeneath = () => {
  for (const layer of layers) {
    if (layer === layers.at(-1)) layer?.removeAttribute('aria-hidden');
    else layer?.setAttribute('aria-hidden', 'true');
  }
};

/**
 * Put it inside a dialog or sheet. When the dialog closes, the focus returns to the element that opened it. If another
 * field has the focus by then, that field keeps it, and its keyboard stays open.
 */
export const FocusKeeper = () => {
  const mark = useRef<HTMLElement>(null);
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => {
    const layer = mark.current!.closest<HTMLElement>('body > *')!;
    const note = ({ target }: FocusEvent) => {
      if (!layer.contains(target as Element)) {
        if (target instanceof HTMLInputElement) field.current = target;
      } else if (!layers.includes(layer)) {
        // Not earlier, because Chrome never hides a part of the page that had the focus at that moment.
        layers.push(layer);
        hideBeneath();
      }
    };
    document.addEventListener('focus', note, true);
    return () => {
      layers = layers.filter((other) => other !== layer);
      hideBeneath();
      document.removeEventListener('focus', note, true);
      const { activeElement } = document;
      if (activeElement !== field.current && !layer.contains(activeElement)) field.current = null;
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
