import type { GestureResponderEvent } from 'react-native';

/**
 * Whether a touch begins in a view that scrolls. On a phone this isn't needed, because a scrolling view takes over the
 * touch as soon as it moves.
 */
export const isInScroller = (_touch: GestureResponderEvent) => false;
