import { useEffect, useState } from 'react';
import { type GestureResponderHandlers, PanResponder } from 'react-native';
import { onKeyboardChange } from '@/platform/device/keyboard';

const idleTime = 1000;

const createWatch = (redraw: (isInactive: boolean) => void) => {
  let isInactive = false;
  let isRead = false;
  let timer: ReturnType<typeof setTimeout>;
  const set = (next: boolean) => {
    const hasChanged = next !== isInactive;
    isInactive = next;
    if (isRead && hasChanged) redraw(next);
  };
  const restart = () => {
    clearTimeout(timer);
    timer = setTimeout(() => set(true), idleTime);
  };
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => false,
    onMoveShouldSetPanResponderCapture: () => {
      restart();
      set(false);
      return false;
    },
  });
  return {
    /** To spread on the view that is watched; it takes no touches from its children. */
    handlers: panHandlers as GestureResponderHandlers,
    /** Only components that read this are drawn anew when it changes: the root of the app just wants the handlers. */
    get isInactive() {
      isRead = true;
      return isInactive;
    },
    start: () => {
      restart();
      const stopKeyboard = onKeyboardChange(restart);
      return () => {
        stopKeyboard();
        clearTimeout(timer);
      };
    },
  };
};

/** Whether the user left the view that carries `handlers` alone for a second. */
export const useInactivity = () => {
  const [, redraw] = useState(false);
  const [watch] = useState(() => createWatch(redraw));
  useEffect(() => watch.start(), [watch]);
  return watch;
};
