import { useEffect, useRef } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import { useAuthContext } from '@/core/session';

/** Asks an owner whom an agent has signed in for the account's security questions, and goes on once they are saved. */
export const SecurityQuestionsDue = () => {
  const { isTovraAccountQRLoginSQ: isDue } = useAuthContext();
  const wasDue = useRef(false);
  useEffect(() => {
    if (isDue) navigate('SecurityQuestions', { startTimeTTI: getCurrentTime() });
    else if (wasDue.current) navigate('App');
    wasDue.current = isDue;
  }, [isDue]);
  return null;
};
