import { useEffect, useState } from 'react';

/** The longest times that an owner waits for the app, in milliseconds. A customer may be at the counter. */
export const patience = {
  /** For a question that was already answered at an earlier start. A later answer is applied when it comes. */
  forNews: 1000,
  /** For a question that has no answer yet. */
  withoutAnswer: 5000,
  /** For the flags of a new owner, who would see a shop without goods if they were missing. */
  forFirstFlags: 12_000,
  /** For an upgrade of the database. */
  forUpgrade: 12_000,
  /** After a service has failed, before the app asks it again. */
  untilNextTry: 30_000,
};

/** True if this time has passed since the component was first drawn. */
export const useIsOver = (milliseconds: number) => {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), milliseconds);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
};
