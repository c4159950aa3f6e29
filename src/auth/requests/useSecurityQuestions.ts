import { useEffect, useRef, useState } from 'react';
import type { SecurityQuestion } from '@/auth/rules/securityQuestions';
import { followConnection } from '@/platform/network';
import { securityQuestionsRequests } from './securityQuestionsRequests';

type Loaded =
  | { status: 'loading' | 'failed'; questions: readonly SecurityQuestion[]; triesLeft?: undefined }
  | { status: 'loaded'; questions: readonly SecurityQuestion[]; triesLeft?: number };

/**
 * Loads the questions that the signed-in account is to answer or, for a number with its leading 0, those that it has
 * answered. After a failure it tries again with the connection, or when it is asked to.
 */
export const useSecurityQuestions = (mobile?: string) => {
  const [loaded, setLoaded] = useState<Loaded>({ status: 'loading', questions: [] });
  const status = useRef<Loaded['status']>('failed');
  const change = (next: Loaded) => {
    status.current = next.status;
    setLoaded(next);
  };

  const load = async () => {
    if (status.current !== 'failed') return;
    change({ status: 'loading', questions: [] });
    const reply = await securityQuestionsRequests.fetchSecurityQuestions(mobile);
    const { questions, remaining_attempt } = typeof reply === 'object' ? reply : {};
    if (!questions?.list?.length) return change({ status: 'failed', questions: [] });
    change({
      status: 'loaded',
      questions: questions.list,
      triesLeft: remaining_attempt ?? questions.remaining_attempt,
    });
  };

  useEffect(() => {
    load();
    return followConnection((isConnected) => {
      if (isConnected) load();
    });
  }, []);
  return { ...loaded, load };
};
