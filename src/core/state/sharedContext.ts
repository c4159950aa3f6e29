import { useSyncExternalStore } from 'react';
import { onSignedOut } from '@/core/session';

/**
 * A record that screens share while an account is signed in. At each sign-out, the record returns to its initial
 * values.
 */
export const sharedContext = <T extends object>(initial: T) => {
  let current = initial;
  const followers = new Set<() => void>();

  const set = (next: T) => {
    current = next;
    for (const follower of [...followers]) follower();
  };
  const reset = () => set(initial);
  onSignedOut(reset);

  return {
    get: () => current,
    /** Replaces the given fields, and keeps the others. */
    update: (fields: Partial<T> = {}) => {
      const names = Object.keys(fields) as (keyof T)[];
      if (names.some((name) => fields[name] !== current[name])) set({ ...current, ...fields });
    },
    reset,
    follow: (follower: () => void) => {
      followers.add(follower);
      return () => void followers.delete(follower);
    },
  };
};

type SharedContext<T> = Pick<ReturnType<typeof sharedContext<T & object>>, 'get' | 'follow'>;

/** Returns a part of a shared record. The component redraws only when that part changes. */
export const useShared = <T extends object, Part>({ get, follow }: SharedContext<T>, select: (record: T) => Part) => {
  const read = () => select(get());
  return useSyncExternalStore(follow, read, read);
};
