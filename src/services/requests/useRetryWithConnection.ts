import { useEffect } from 'react';
import { followConnection } from '@/platform/network';
import { useCaller } from './useCaller';

/** Calls `retry` whenever the connection comes back, and once at the start. */
export const useRetryWithConnection = (retry: () => unknown) => {
  const caller = useCaller(retry);
  useEffect(
    () =>
      followConnection((isConnected) => {
        if (isConnected) caller.callbacks();
      }),
    [],
  );
};
