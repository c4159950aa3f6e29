import { useEffect, useState } from 'react';

/**
 * Holds the component's latest callbacks. The component may render again while a request is running. The request then
 * calls the latest callbacks, even if the screen has closed.
 */
export const useCaller = <Callbacks>(callbacks: Callbacks): { readonly callbacks: Callbacks } => {
  const [caller] = useState(() => ({ callbacks }));
  useEffect(() => {
    caller.callbacks = callbacks;
  });
  return caller;
};
