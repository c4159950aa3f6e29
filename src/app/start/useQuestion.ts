import { useEffect, useRef } from 'react';
import { isCurrent, newQuestion, type Question } from '@/auth/state/phoneStanding';
import { useOwnerReturn } from '@/core/screenFocus';
import { readNetworkState } from '@/platform/device/network';
import { useRetryWithConnection } from '@/services/requests/useRetryWithConnection';
import { patience } from './patience';

/**
 * Asks the services a question about this phone. If it fails, it is asked again when the connection is back. The first
 * request over a new connection often fails, too, so the question is also repeated after a pause. The pause doubles
 * with each failure, up to eight minutes.
 *
 * Phones keep an app open for days, so the answer can also expire between two starts. If `isDue` says so, the question
 * is asked again when the owner comes back to the app.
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
    // If the question is outdated, the services haven't failed. So ask again without a pause.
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
  /**
   * Sends the question, unless it is already running. If the running question is outdated when it ends, `askLater`
   * sends it again.
   */
  const askUnlessOut = () => {
    if (!isOut.current) ask();
  };
  return { ask: askUnlessOut, askLater, answered };
};
