import { useEffect, useState } from 'react';

/**
 * The longest times that an owner waits for the app, in milliseconds. They are short, because a customer may be waiting
 * at the counter.
 */
export const patience = {
  /** The longest wait for new answers, if the phone still has old ones. A new answer that comes later is still used. */
  forNews: 1000,
  /** The longest wait for answers that the app needs before it opens. */
  withoutAnswer: 5000,
  /** The longest wait for the flags of a new owner. Without flags, the owner would see a shop without goods. */
  forFirstFlags: 12_000,
  /** The longest wait for an upgrade of the database. */
  forUpgrade: 12_000,
  /** If a service has failed, the app waits this long before it asks the service again. */
  untilNextTry: 30_000,
};

/** True if `milliseconds` have passed since the component was first drawn. */
export const useIsOver = (milliseconds: number) => {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), milliseconds);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
};
