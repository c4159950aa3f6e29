import type { GestureResponderEvent } from 'react-native';

/** Always false on a phone. No check is needed, because a scrolling view takes over the touch by itself. */
export const isInScroller = (_touch: GestureResponderEvent) => false;
