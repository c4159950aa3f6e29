import { type RefObject, useLayoutEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = (event: LayoutChangeEvent) => void;

const handlers = new WeakMap<Element, OnLayout>();

/** Where an element lies in the one around it. */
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
 * Tells a view of its size. In a browser this stands in for the one of the library that draws the views, which goes up
 * from each view to the top of the page, twice, and in a task of its own. See metro.config.js.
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
