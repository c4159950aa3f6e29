import { useRef, useState } from 'react';
import { useFocusCheck } from './screenFocus';

/**
 * Runs one request at a time, and ignores other calls until it ends. `pending` is the message that shows during the
 * request. `leave` (the back button) stops the wait. Check `isAwaited()` before you open a screen with the answer,
 * because the owner may have left.
 */
export const usePending = () => {
  const [pending, setPending] = useState('');
  const isInFront = useFocusCheck();
  const awaited = useRef<{ end: () => void }>(undefined);
  const leave = () => {
    awaited.current?.end();
    awaited.current = undefined;
    setPending('');
  };
  const waitFor = async (message: string, request: (isAwaited: () => boolean) => unknown) => {
    if (awaited.current) return;
    // A button ignores presses until its promise ends, so the promise must end when the owner leaves.
    let end = () => {};
    const left = new Promise<void>((resolve) => {
      end = resolve;
    });
    const own = { end };
    awaited.current = own;
    setPending(message);
    try {
      await Promise.race([request(() => awaited.current === own && isInFront()), left]);
    } finally {
      if (awaited.current === own) leave();
    }
  };
  return { pending, waitFor, leave, isAwaited: () => awaited.current !== undefined && isInFront() };
};
