import { useEffect } from 'react';
import { followConnection } from '@/platform/device/network';
import { useCaller } from './useCaller';

/** Calls `retry` each time the connection comes back. */
export const useRetryWithConnection = (retry: () => unknown) => {
  const caller = useCaller(retry);
  useEffect(() => {
    let wasLost = false;
    return followConnection((isConnected) => {
      if (isConnected && wasLost) caller.callbacks();
      wasLost = !isConnected;
    });
  }, []);
};
