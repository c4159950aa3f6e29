import { useEffect, useState } from 'react';

/** The longest times that an owner waits for the app, in milliseconds. A customer may be at the counter. */
export const patience = {
  /**
   * For new answers from the services, if the phone still has their answers from an earlier start. A new answer that
   * comes later is used as soon as it is there.
   */
  forNews: 1000,
  /** For answers that the app needs before it opens. */
  withoutAnswer: 5000,
  /** For the flags of a new owner, who would see a shop without goods if they were missing. */
  forFirstFlags: 12_000,
  /** For an upgrade of the database. */
  forUpgrade: 12_000,
  /** The pause before the app asks a service again that has failed. */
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
