import { useRef } from 'react';
import { AppState } from 'react-native';
import { useInFront } from '@/analytics/viewing/useInFront';
import { readingTime, repeatableReferences } from './unsettledPayments';

/**
 * For a screen which says that nothing new was sent, because the owner has asked for this payment before. Once the
 * owner has read this, the next press sends another payment. Use it only if `isRepeatable` is set.
 */
export const useAllowRepeat = (reference: string | false | undefined) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => clearTimeout(timer.current);
  useInFront({
    start: () => {
      stop();
      if (!reference || AppState.currentState === 'background') return;
      timer.current = setTimeout(() => repeatableReferences.add(reference), readingTime);
    },
    stop,
  });
};
