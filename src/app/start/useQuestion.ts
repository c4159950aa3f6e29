import { useEffect, useRef } from 'react';
import { isCurrent, newQuestion, type Question } from '@/auth/state/phoneStanding';
import { useOwnerReturn } from '@/core/screenFocus';
import { readNetworkState } from '@/platform/device/network';
import { useRetryWithConnection } from '@/services/requests/useRetryWithConnection';
import { patience } from './patience';

/**
 * A question about this phone. One that has failed is asked again with the connection, or after a pause: the first
 * request over a new connection often fails as well. The pause doubles with each failure, up to eight minutes.
 *
 * Phones keep an app open for days, so the answer also runs out between two starts: while `isDue` says so, whoever comes
 * back to the app is asked about anew.
 */
export const useQuestion = (send: () => void, isDue: () => boolean) => {
  const latest = useRef<Question>(undefined);
  const isOut = useRef(false);
  const nextTry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const failures = useRef(0);
  const forget = () => {
    clearTimeout(nextTry.current);
    nextTry.current = undefined;
    latest.current = undefined;
    isOut.current = false;
  };
  const ask = () => {
    forget();
    latest.current = newQuestion();
    isOut.current = true;
    send();
  };
  const askLater = () => {
    // The services haven't failed, so an outdated question needs no pause.
    if (latest.current && !isCurrent(latest.current)) return ask();
    forget();
    const pause = patience.untilNextTry * 2 ** Math.min(failures.current++, 4);
    const timer = setTimeout(async () => {
      const { isConnected } = await readNetworkState();
      if (isConnected && timer === nextTry.current) ask();
    }, pause);
    nextTry.current = timer;
  };
  useRetryWithConnection(() => {
    if (!nextTry.current) return;
    failures.current = 0;
    ask();
  });
  useOwnerReturn(() => {
    if (!isOut.current && isDue()) ask();
  });
  useEffect(() => forget, []);
  /** The question whose answer has come; none where that says nothing any more. */
  const answered = () => {
    isOut.current = false;
    return latest.current && isCurrent(latest.current) ? latest.current : undefined;
  };
  /** A question that is out is asked once more when it ends, if it is outdated by then. */
  const askUnlessOut = () => {
    if (!isOut.current) ask();
  };
  return { ask: askUnlessOut, askLater, answered };
};
