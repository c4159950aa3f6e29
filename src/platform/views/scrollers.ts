import type { GestureResponderEvent } from 'react-native';

/**
 * True if a touch begins in a view that scrolls. Phones don't need this, because there a scrolling view takes over the
 * touch.
 */
export const isInScroller = (_touch: GestureResponderEvent) => false;
