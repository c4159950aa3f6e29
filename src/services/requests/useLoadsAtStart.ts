import { useEffect, useState } from 'react';
import { onConnectionBack } from '@/platform/device/connectionBack';
import { recordFault } from './requestFailure';

/** Sends a request. If this throws or returns `false`, the app calls it again later, with `isAgain` true. */
type Load = (isAgain: boolean) => Promise<unknown>;
/** Loads the data, and returns whether this has succeeded. */
type Attempt = (isAgain: boolean) => Promise<boolean>;

/**
 * The milliseconds before failed requests are sent again. This pause doubles with each new failure, up to about five
 * minutes.
 */
const firstPause = 5000;
const mostDoublings = 6;

/**
 * All failed requests of the start. They are sent again one by one, so a bad connection has to carry only one request
 * at a time.
 */
const failed = new Set<Attempt>();
/** The requests that wait for an answer. Each time the connection comes back, a new, empty set replaces this one. */
let underWay = new Set<Attempt>();
let failures = 0;
let isSending = false;
let timer: ReturnType<typeof setTimeout> | undefined;

const sendAfter = (pause: number) => {
  clearTimeout(timer);
  if (failed.size && !isSending) timer = setTimeout(sendAgain, pause);
};
const sendLater = () => sendAfter(firstPause * 2 ** Math.min(failures, mostDoublings));

const sendAgain = async () => {
  const connection = underWay;
  isSending = true;
  for (const attempt of [...failed]) {
    // Skip a request if another caller has sent it in the meantime, or if its component has closed.
    if (!failed.has(attempt)) continue;
    const isLoaded = await attempt(true);
    // If the connection has come back in the meantime, stop here, because `sendNow` sends all requests again.
    if (connection !== underWay) return;
    failures = isLoaded ? 0 : failures + 1;
    if (!isLoaded) break;
  }
  isSending = false;
  sendLater();
};

/**
 * Runs when the connection is back. The answers to earlier requests may never come, so those requests are sent again,
 * too.
 */
const sendNow = () => {
  for (const attempt of underWay) failed.add(attempt);
  underWay = new Set();
  failures = 0;
  isSending = false;
  // Wait a moment, because other code may send some of these requests itself when the connection comes back.
  sendAfter(0);
};

let isFollowing = false;
const followConnection = () => {
  if (!isFollowing) onConnectionBack(sendNow);
  isFollowing = true;
};

const createSteps = <Name extends string>(loads: Readonly<Record<Name, Load>>) => {
  let isHere = false;
  const toAttempt = (load: Load) => {
    const attempt: Attempt = async (isAgain) => {
      const connection = underWay;
      failed.delete(attempt);
      if (isHere) connection.add(attempt);
      const isLoaded = await load(isAgain).then(
        (answer) => answer !== false,
        (error) => {
          recordFault(error);
          return false;
        },
      );
      connection.delete(attempt);
      if (isLoaded) failed.delete(attempt);
      else if (isHere && connection === underWay) {
        failed.add(attempt);
        // After the first try, wait only for the shortest pause.
        if (!isAgain) {
          failures = 0;
          sendLater();
        }
      }
      return isLoaded;
    };
    return attempt;
  };
  const attempts = Object.entries<Load>(loads).map(([name, load]) => [name, toAttempt(load)] as const);
  /** Failed requests are sent again until the returned function is called. */
  const keep = () => {
    isHere = true;
    followConnection();
    return () => {
      isHere = false;
      for (const [, attempt] of attempts) {
        failed.delete(attempt);
        underWay.delete(attempt);
      }
      if (!failed.size) clearTimeout(timer);
    };
  };
  const steps = Object.fromEntries(attempts.map(([name, attempt]) => [name, () => attempt(false)]));
  return { steps: steps as Record<Name, () => Promise<boolean>>, keep };
};

/**
 * Returns a function for each request in `loads`. The function sends the request. If the request fails, it is sent
 * again after a pause, or when the connection is back. This goes on until the request succeeds or the component closes.
 */
export const useLoadsAtStart = <Name extends string>(loads: Readonly<Record<Name, Load>>) => {
  const [{ steps, keep }] = useState(() => createSteps(loads));
  useEffect(keep, []);
  return steps;
};
