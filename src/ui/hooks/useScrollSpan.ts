import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A scroll has ended if nothing has moved for this many milliseconds. */
const rest = 150;

/**
 * Returns an `onScroll` for a list. `onStart` runs when a scroll starts, and `onEnd` when the list has stopped moving.
 */
export const useScrollSpan = (onEnd: (scroll: NativeScrollEvent) => void, onStart?: () => void) => {
  const latest = useRef({ onEnd, onStart });
  useEffect(() => {
    latest.current = { onEnd, onStart };
  });
  const [span] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    return {
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (!timer) latest.current.onStart?.();
        clearTimeout(timer);
        timer = setTimeout(() => {
          timer = undefined;
          latest.current.onEnd(nativeEvent);
        }, rest);
      },
      stop: () => clearTimeout(timer),
    };
  });
  useEffect(() => span.stop, [span]);
  return span.onScroll;
};
