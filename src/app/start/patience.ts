import { useEffect, useState } from 'react';

/** For how many milliseconds an owner who waits at the counter is kept from the app. */
export const patience = {
  /** By questions that an earlier start has had answered. What comes later is applied when it comes. */
  forNews: 1000,
  /** By questions to which there is no answer yet. */
  withoutAnswer: 5000,
  /** By a database that is brought up to date. */
  forUpgrade: 12_000,
  /** By a service that has failed, before it is asked again. */
  untilNextTry: 30_000,
};

/** Whether so much time has passed since the component was first drawn. */
export const useIsOver = (milliseconds: number) => {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), milliseconds);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
};
