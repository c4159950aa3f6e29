import { useEffect, useState } from 'react';

/**
 * Holds the component's latest callbacks. When a request ends, the component may have rendered again, so the request
 * has to call the latest callbacks. It calls them even if the screen has closed.
 */
export const useCaller = <Callbacks>(callbacks: Callbacks): { readonly callbacks: Callbacks } => {
  const [caller] = useState(() => ({ callbacks }));
  useEffect(() => {
    caller.callbacks = callbacks;
  });
  return caller;
};
