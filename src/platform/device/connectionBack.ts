import { followConnection } from './network';

/** Calls `listener` each time the connection comes back, until the returned function is called. */
export const onConnectionBack = (listener: () => unknown) => {
  let wasLost = false;
  return followConnection((isConnected) => {
    if (isConnected && wasLost) listener();
    wasLost = !isConnected;
  });
};
