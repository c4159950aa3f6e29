import { useEffect, useState } from 'react';

/**
 * The component behind a request, with its callbacks as they are when the answer comes: requests outlive renders, and may
 * outlive their screen, which still hears of them.
 */
export const useCaller = <Callbacks>(callbacks: Callbacks): { readonly callbacks: Callbacks } => {
  const [caller] = useState(() => ({ callbacks }));
  useEffect(() => {
    caller.callbacks = callbacks;
  });
  return caller;
};
