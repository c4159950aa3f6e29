import { useRef, useState } from 'react';
import { useFocusCheck } from './screenFocus';

/**
 * One request at a time: while one is out, `pending` says what is being done, and no other is begun. It always ends with
 * the request, and `leave`, for the back button, ends it before. Only who still waits before the screen, as `isAwaited`
 * tells, may be led on by the answer. The request gets an `isAwaited` of its own, for whoever leaves it and asks something
 * else.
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
