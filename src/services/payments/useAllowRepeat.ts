import { useRef } from 'react';
import { AppState } from 'react-native';
import { useInFront } from '@/analytics/viewing/useInFront';
import { readingTime, repeatableReferences } from './unsettledPayments';

/**
 * Lets the owner pay a second time after reading on this screen that nothing new was sent. Pass the first payment's
 * reference only if `isRepeatable` is set.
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
