import { useRef } from 'react';
import { AppState } from 'react-native';
import { useInFront } from '@/analytics/viewing/useInFront';
import { readingTime } from '@/platform/messages/toastOptions';
import { resultClosed, resultLeft, resultOpened, screenRead } from './unreadResults';

interface Reading {
  onRead: () => unknown;
  /** Runs if the owner leaves the screen before. */
  onLeft?: () => void;
}

/** Calls `onRead` when the owner has had time to read this screen. */
export const useReading = ({ onRead, onLeft }: Reading) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isInBackground = () => AppState.currentState === 'background';
  useInFront({
    start: () => {
      clearTimeout(timer.current);
      if (!isInBackground()) timer.current = setTimeout(onRead, readingTime);
    },
    stop: () => {
      clearTimeout(timer.current);
      if (!isInBackground()) onLeft?.();
    },
  });
};

/** For a screen that shows how a payment has ended. If the owner leaves too early to read it, a message tells it. */
export const useResultInFront = (reference = '') => {
  useInFront({ start: () => resultOpened(reference), stop: () => resultClosed(reference) });
  useReading({ onRead: () => screenRead(reference), onLeft: () => resultLeft(reference) });
};
