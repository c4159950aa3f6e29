import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** So many milliseconds after its last movement a scroll has come to rest. */
const rest = 150;

/**
 * The `onScroll` of a list that tells where a scroll comes to rest, and when it begins. Browsers tell of movements
 * alone; so that all devices agree, both are made out from these.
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
