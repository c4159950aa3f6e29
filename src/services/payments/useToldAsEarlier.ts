import { useRef } from 'react';
import { AppState } from 'react-native';
import { useInFront } from '@/analytics/viewing/useInFront';

const known = new Set<string>();
/** In milliseconds: what goes sooner, or while the phone is put away, hasn't been read. */
const readingTime = 1000;

/** Whether its owner has read that this payment was all that was sent. */
export const isKnownAsEarlier = (reference: string) => known.has(reference);

/**
 * For whoever tells that nothing new was sent, since this payment was asked for before. The owner who asks once more after
 * that wants another one.
 */
export const useToldAsEarlier = (reference: string | false | undefined) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => clearTimeout(timer.current);
  useInFront({
    start: () => {
      stop();
      if (!reference || AppState.currentState === 'background') return;
      timer.current = setTimeout(() => known.add(reference), readingTime);
    },
    stop,
  });
};
