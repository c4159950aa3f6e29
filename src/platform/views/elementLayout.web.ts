import { type RefObject, useLayoutEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = (event: LayoutChangeEvent) => void;

const handlers = new WeakMap<Element, OnLayout>();

/** The position of an element inside its parent. */
const placeOf = (element: HTMLElement) => {
  const { offsetLeft: x, offsetTop: y, offsetParent, parentElement: parent } = element;
  if (!parent) return { x, y };
  if (offsetParent !== parent) return { x: x - parent.offsetLeft, y: y - parent.offsetTop };
  return { x: x + parent.clientLeft - parent.scrollLeft, y: y + parent.clientTop - parent.scrollTop };
};

const observer = new ResizeObserver((entries) => {
  for (const { target } of entries) {
    const element = target as HTMLElement;
    const layout = { ...placeOf(element), width: element.offsetWidth, height: element.offsetHeight };
    handlers.get(element)?.({ nativeEvent: { layout, target: element }, timeStamp: Date.now() } as never);
  }
});

/**
 * Reports the size and position of a view to its `onLayout`. In the browser, it replaces the view library's own
 * version, which is slow. See metro.config.js.
 */
export default (ref: RefObject<HTMLElement | null>, onLayout?: OnLayout | null) => {
  const isWatched = Boolean(onLayout);
  useLayoutEffect(() => {
    if (ref.current && onLayout) handlers.set(ref.current, onLayout);
  }, [ref, onLayout]);

  useLayoutEffect(() => {
    const element = ref.current;
    if (!element || !isWatched) return;
    observer.observe(element);
    return () => observer.unobserve(element);
  }, [ref, isWatched]);
};
