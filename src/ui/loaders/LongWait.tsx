import { type ReactNode, useEffect, useState } from 'react';

const patience = 250;

/** Shows its children, usually a loader, only if a wait is long. Most waits are too short for a loader. */
export const LongWait = ({ before = null, children }: { before?: ReactNode; children: ReactNode }) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? children : before;
};
