import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useScreenFocusEffect } from '@/core/screenFocus';

interface Watch {
  start: () => void;
  stop: () => void;
}

/** Calls `start` when the owner sees the screen, and `stop` when the owner leaves the screen or the app. */
export const useInFront = (watch: Watch) => {
  const latest = useRef(watch);
  useEffect(() => {
    latest.current = watch;
  });
  useScreenFocusEffect(
    useCallback(() => {
      const stop = () => latest.current.stop();
      latest.current.start();
      const subscription = AppState.addEventListener('change', (state) =>
        state === 'active' ? latest.current.start() : stop(),
      );
      return () => {
        subscription.remove();
        stop();
      };
    }, []),
  );
};
