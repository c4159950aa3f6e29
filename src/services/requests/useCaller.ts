import { useEffect, useState } from 'react';

/**
 * Holds the component's latest callbacks for a request, because a request can outlive a render. It can also outlive the
 * screen, and then still calls them.
 */
export const useCaller = <Callbacks>(callbacks: Callbacks): { readonly callbacks: Callbacks } => {
  const [caller] = useState(() => ({ callbacks }));
  useEffect(() => {
    caller.callbacks = callbacks;
  });
  return caller;
};
