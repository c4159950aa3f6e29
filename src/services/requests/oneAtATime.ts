import { onSignedOut } from '@/core/session';

/**
 * Makes a request that runs only once at a time. Callers during this time get the same answer. The next account sends
 * its own request.
 */
export const oneAtATime = <T>(send: () => Promise<T>) => {
  let out: Promise<T> | undefined;
  onSignedOut(() => {
    out = undefined;
  });
  return () => {
    if (out) return out;
    const own = send().finally(() => {
      if (out === own) out = undefined;
    });
    out = own;
    return own;
  };
};
