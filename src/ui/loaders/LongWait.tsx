import { type ReactNode, useEffect, useState } from 'react';

const patience = 250;

interface LongWaitProps {
  before?: ReactNode;
  /** In milliseconds. From then on nothing is drawn any more. */
  end?: number;
  children: ReactNode;
}

/** Draws a loader once the wait for something is long: most are over before anyone would see it. */
export const LongWait = ({ before = null, end, children }: LongWaitProps) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timers = [setTimeout(() => setLong(true), patience)];
    if (end) timers.push(setTimeout(() => setLong(false), end));
    return () => timers.forEach(clearTimeout);
  }, [end]);
  return isLong ? children : before;
};

/** Some pictures never come, and nobody has to wait for them. In milliseconds. */
export const longestPictureWait = 10_000;

/** For the loader of a picture. */
export const PictureWait = (props: { children: ReactNode }) => <LongWait end={longestPictureWait} {...props} />;
