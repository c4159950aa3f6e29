import { useRef } from 'react';
import { AppState } from 'react-native';
import { useInFront } from '@/analytics/viewing/useInFront';
import { readingTime, repeatableReferences } from './unsettledPayments';

/**
 * For a screen which says that a payment was already sent. After the owner has had time to read this, the owner may
 * send the payment again. Pass its `reference` only if the `PaymentOutcome` has `isRepeatable`.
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
