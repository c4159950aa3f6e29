import { useEffect, useState } from 'react';
import { onKeyboardChange } from '@/platform/device/keyboard';

/**
 * Whether the on-screen keyboard is shown. `onChange` runs when the keyboard shows and when it hides. With `showsOnly`,
 * it runs only when the keyboard shows.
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
