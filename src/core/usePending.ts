import { useRef, useState } from 'react';
import { useFocusCheck } from './screenFocus';

/**
 * Runs one request at a time. `pending` is the message that shows during the request. Other calls are ignored until the
 * request ends. `leave` (the back button) stops the wait. Check `isAwaited()` before you open a screen with the answer,
 * because it is false once the owner has left. Each request gets its own `isAwaited`, which stays false even if the
 * owner then starts another request.
 */
export const usePending = () => {
  const [pending, setPending] = useState('');
  const isInFront = useFocusCheck();
  const awaited = useRef<object>(undefined);
  const leave = () => {
    awaited.current = undefined;
    setPending('');
  };
  const waitFor = async (message: string, request: (isAwaited: () => boolean) => unknown) => {
    if (awaited.current) return;
    const own = {};
    awaited.current = own;
    setPending(message);
    try {
      await request(() => awaited.current === own && isInFront());
    } finally {
      if (awaited.current === own) leave();
    }
  };
  return { pending, waitFor, leave, isAwaited: () => awaited.current !== undefined && isInFront() };
};
