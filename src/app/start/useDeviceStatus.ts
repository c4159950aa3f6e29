import { useLayoutEffect, useState } from 'react';
import { useGetDeviceStatus } from '@/auth/signIn/requests/useGetDeviceStatus';
import { isDeviceStatusDue, isPhoneBlocked, keepDeviceStatus, recheckMpin } from '@/auth/state/phoneStanding';
import { getSession, sessionOperations, useSignIns } from '@/core/session';
import { useQuestion } from './useQuestion';

/**
 * Asks the server whether it has blocked this device. Returns true while the app has to wait for the answer. If the
 * server can't answer, the last answer still counts.
 */
export const useDeviceStatus = () => {
  const signIns = useSignIns();
  const [isPending, setPending] = useState(true);
  const goOnWithout = () => {
    question.askLater();
    setPending(false);
  };
  const { getDeviceStatus } = useGetDeviceStatus({
    onCompleted: (answer) => {
      const asked = question.answered();
      if (!asked || answer.isDeviceBlocked === undefined) return goOnWithout();
      keepDeviceStatus(answer, asked);
      sessionOperations.learn({ isBlocked: answer.isDeviceBlocked, mpin: recheckMpin(getSession().mpin) });
      setPending(false);
    },
    onFailed: goOnWithout,
  });
  const question = useQuestion(getDeviceStatus, isDeviceStatusDue);
  useLayoutEffect(() => {
    sessionOperations.learn({ isBlocked: isPhoneBlocked() });
    if (isDeviceStatusDue()) question.ask();
    else setPending(false);
  }, [signIns]);
  return isPending;
};
