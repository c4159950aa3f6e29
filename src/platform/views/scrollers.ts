import type { GestureResponderEvent } from 'react-native';

/** Whether a touch begins in something that scrolls. On a phone that takes the touch over as soon as it moves. */
export const isInScroller = (_touch: GestureResponderEvent) => false;
