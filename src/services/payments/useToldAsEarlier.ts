import { useEffect } from 'react';

const known = new Set<string>();

/** Whether its owner has read that this payment was all that was sent. */
export const isKnownAsEarlier = (reference: string) => known.has(reference);

/**
 * For whoever tells that nothing new was sent, since this payment was asked for before. The owner who asks once more after
 * that wants another one.
 */
export const useToldAsEarlier = (reference: string | false | undefined) =>
  useEffect(() => {
    if (reference) known.add(reference);
  }, [reference]);
