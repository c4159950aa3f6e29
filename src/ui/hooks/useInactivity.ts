import { useCallback, useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';
import { useKeyboardListener } from './useKeyboardListener';

const idleTime = 1000;

/** Whether the user left the view that carries `handlers` alone for a second. */
export const useInactivity = () => {
  const [isInactive, setInactive] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const restart = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setInactive(true), idleTime);
  }, []);
  useKeyboardListener(restart);
  useEffect(() => {
    restart();
    return () => clearTimeout(timer.current);
  }, [restart]);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => false,
      onMoveShouldSetPanResponderCapture: () => {
        restart();
        setInactive(false);
        return false;
      },
    }),
  );
  return { handlers: panHandlers, isInactive };
};
