import { onSignedOut } from '@/core/session';

/** A request that isn't sent again while it is out: who asks meanwhile hears the same end. The next account sends its own. */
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
