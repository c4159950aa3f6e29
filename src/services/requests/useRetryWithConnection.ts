import { useEffect } from 'react';
import { onConnectionBack } from '@/platform/device/connectionBack';
import { useCaller } from './useCaller';

/** Calls `retry` each time the connection comes back. */
export const useRetryWithConnection = (retry: () => unknown) => {
  const caller = useCaller(retry);
  useEffect(() => onConnectionBack(() => caller.callbacks()), []);
};
