import { useEffect, useRef } from 'react';
import { isCurrent, newQuestion, type Question } from '@/auth/state/phoneStanding';
import { useOwnerReturn } from '@/core/screenFocus';
import { readNetworkState } from '@/platform/device/network';
import { useRetryWithConnection } from '@/services/requests/useRetryWithConnection';
import { patience } from './patience';

/**
 * Asks the services a question about this phone. After a failure, it asks again when the connection is back, and also
 * after a pause. The pause doubles with each failure, up to eight minutes.
 *
 * Phones keep an app open for days, so an answer can get too old. If `isDue` returns true when the owner comes back to
 * the app, the question is asked again.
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
    // The phone's status has changed since the question, so an answer to it would no longer count. Ask again without a
    // pause.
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
  /** The question whose answer has come, or nothing if the answer no longer counts. */
  const answered = () => {
    isOut.current = false;
    return latest.current && isCurrent(latest.current) ? latest.current : undefined;
  };
  /** Sends the question, unless it was already sent and has no answer yet. */
  const askUnlessOut = () => {
    if (!isOut.current) ask();
  };
  return { ask: askUnlessOut, askLater, answered };
};
