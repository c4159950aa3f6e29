import { useRef } from 'react';
import { AppState } from 'react-native';
import { useInFront } from '@/analytics/viewing/useInFront';
import { repeatableReferences } from './unsettledPayments';

/**
 * In milliseconds. If the message closes sooner, or the owner leaves the app sooner, the owner hasn't read the message.
 */
const readingTime = 1000;

/**
 * For a screen that tells the owner two things: nothing new was sent, because this payment was asked for before, and
 * another payment is possible (`isRepeatable`). Once the owner has read this, the next press sends another payment.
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
