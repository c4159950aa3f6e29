import type { GestureResponderEvent } from 'react-native';

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

/** Whether a touch begins in a view that scrolls. */
export const isInScroller = ({ target }: GestureResponderEvent) => {
  for (let element = target as unknown as Element | null; element; element = element.parentElement) {
    if (scrolls(element)) return true;
  }
  return false;
};
