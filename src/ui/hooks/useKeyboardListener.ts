import { useEffect, useState } from 'react';
import { onKeyboardChange } from '@/platform/device/keyboard';

/**
 * True while the phone's keyboard is open. `onChange` runs when the keyboard opens or closes. With `showsOnly`, it runs
 * only when the keyboard opens.
 */
export const useKeyboardListener = (onChange?: () => void, showsOnly?: boolean) => {
  const [isShown, setShown] = useState(false);
  useEffect(
    () =>
      onKeyboardChange((isNowShown) => {
        setShown(isNowShown);
        if (isNowShown || !showsOnly) onChange?.();
      }),
    [onChange, showsOnly],
  );
  return isShown;
};
