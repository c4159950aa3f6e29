import { useRef } from 'react';
import { AppState } from 'react-native';
import { useInFront } from '@/analytics/viewing/useInFront';
import { knownAsEarlier } from './unsettledPayments';

/** In milliseconds: what goes sooner, or while the phone is put away, hasn't been read. */
const readingTime = 1000;

/**
 * For whoever tells that nothing new was sent, since this payment was asked for before, and that another one can be made
 * (`isRepeatable`). The owner who asks once more after that wants it.
 */
export const useToldAsEarlier = (reference: string | false | undefined) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => clearTimeout(timer.current);
  useInFront({
    start: () => {
      stop();
      if (!reference || AppState.currentState === 'background') return;
      timer.current = setTimeout(() => knownAsEarlier.add(reference), readingTime);
    },
    stop,
  });
};
