import { onSignedOut } from '@/core/session';

/**
 * Returns a function that never sends a second request before the first has ended. Calls during that time get the first
 * request's answer. After a sign-out, the next account sends its own request.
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
