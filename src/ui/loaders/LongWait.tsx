import { type ReactNode, useEffect, useState } from 'react';

const patience = 250;

/** Draws a loader once the wait for something is long: most are over before anyone would see it. */
export const LongWait = ({ before = null, children }: { before?: ReactNode; children: ReactNode }) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? children : before;
};
