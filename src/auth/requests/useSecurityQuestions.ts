import { RequestFailure } from '@/services/requests/requestFailure';
import { useLoad } from '@/services/requests/useLoad';
import { securityQuestionsRequests } from './securityQuestionsRequests';

/**
 * Loads the questions that the signed-in account has to answer. If `mobile` is set (with its leading 0), it loads the
 * questions that this number's account has already answered.
 */
export const useSecurityQuestions = (mobile?: string) =>
  useLoad(async () => {
    const reply = await securityQuestionsRequests.fetchSecurityQuestions(mobile);
    const { questions, remaining_attempt = questions?.remaining_attempt } = typeof reply === 'object' ? reply : {};
    // A signed-in account may have no questions to answer. But nobody may change a number without answers.
    if (!Array.isArray(questions?.list) || (mobile && !questions.list.length)) throw new RequestFailure({});
    return { questions: questions.list, triesLeft: remaining_attempt };
  }, mobile);
