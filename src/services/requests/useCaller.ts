import { useEffect, useState } from 'react';
import { endedSessions } from '@/core/session';

/** The component behind a request, as it stands when the answer comes. */
export interface Caller<Callbacks> {
  /** Its latest callbacks. */
  callbacks: Callbacks;
  /** Marks the start of a call. What it returns tells whether the caller may still hear of the outcome. */
  begin: () => () => boolean;
}

/**
 * Requests outlive renders and may outlive their screen, which still hears of them. Only an answer for someone who has
 * signed out meanwhile must not reach the screens and the stored data of the next account.
 */
export const useCaller = <Callbacks>(callbacks: Callbacks): Caller<Callbacks> => {
  const [caller] = useState(() => {
    const own = {
      callbacks,
      isMounted: false,
      begin: () => {
        const session = endedSessions();
        return () => own.isMounted || session === endedSessions();
      },
    };
    return own;
  });
  useEffect(() => {
    caller.callbacks = callbacks;
  });
  useEffect(() => {
    caller.isMounted = true;
    return () => {
      caller.isMounted = false;
    };
  }, [caller]);
  return caller;
};
