import { useLayoutEffect } from 'react';
import { useGetMpinStatus } from '@/auth/mpin/requests/useGetMpinStatus';
import { isMpinStatusDue, isPhoneBlocked, keepMpinStatus, mpinCheckOf } from '@/auth/state/phoneStanding';
import { getSession, sessionOperations } from '@/core/session';
import type { MpinCheck } from '@/core/session/gate';
import { afterPaint, fetchInBackground } from '@/platform/device/idle';
import { recordError } from '@/platform/vendors/crashReports';
import { patience } from './patience';
import { useQuestion } from './useQuestion';

const say = (mpin: MpinCheck) => sessionOperations.learn({ mpin });

/**
 * Call this if the services haven't answered whether the owner has to enter the MPIN. It uses their last stored answer.
 * If there is none, it uses `otherwise`.
 */
const goOnWithout = (otherwise: MpinCheck) => {
  if (getSession().mpin !== 'asking') return;
  const known = mpinCheckOf();
  say(known === 'unknown' ? otherwise : known);
};

const loadNumber = () =>
  fetchInBackground(() => import('@/auth/requests/storeNumber')).then(
    ({ loadStoreNumber }) => loadStoreNumber(),
    recordError,
  );

/** Finds out whether the owner has to enter the MPIN on this device. */
export const useMpinCheck = () => {
  const fail = () => {
    // Ignore the failure if the answer no longer counts, for example because the owner has entered the right MPIN.
    if (!question.answered()) return;
    question.askLater();
    goOnWithout('unknown');
  };
  const { callGetMpinStatus } = useGetMpinStatus({
    onAppOpen: true,
    onCompleted: (answer) => {
      const asked = question.answered();
      if (!asked || !answer.status) return fail();
      keepMpinStatus(answer, asked);
      say(mpinCheckOf(answer));
      afterPaint(loadNumber);
    },
    onError: fail,
  });
  const question = useQuestion(callGetMpinStatus, () => !isPhoneBlocked() && isMpinStatusDue());

  useLayoutEffect(() => {
    if (isPhoneBlocked()) return say('held');
    if (!isMpinStatusDue()) return say(mpinCheckOf());
    question.ask();
    const timer = setTimeout(() => goOnWithout('asking'), patience.withoutAnswer);
    return () => clearTimeout(timer);
  }, []);

  const askAgain = () => {
    say('asking');
    question.ask();
  };
  return { askAgain };
};
