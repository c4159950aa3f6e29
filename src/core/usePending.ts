import { useRef, useState } from 'react';

/** One request at a time: while one is out, `pending` says what is being done, and no other is begun. */
export const usePending = () => {
  const [pending, setPending] = useState('');
  const isOut = useRef(false);
  const waitFor = async (message: string, request: () => unknown) => {
    if (isOut.current) return;
    isOut.current = true;
    setPending(message);
    try {
      await request();
    } finally {
      isOut.current = false;
      setPending('');
    }
  };
  return { pending, waitFor };
};
