import { type Answers, composeAnswers, type SecurityQuestion } from '@/auth/rules/securityQuestions';
import { envConfig } from '@/core/settings/envConfig';
import { useRestAPIs } from '@/services/requests/useRestAPIs';

/**
 * Sends a signed-in owner's answers to the service. `onCompleted` gets true if they were saved. If the service refuses
 * them, it also gets the reason.
 */
export const useSaveSecurityQuestions = (onCompleted: (isSaved: boolean, refusal?: string) => void) => {
  const { postData } = useRestAPIs({
    onCompleted: () => onCompleted(true),
    onFailed: ({ isRefusal, text }) => onCompleted(false, isRefusal ? text : undefined),
  });
  const saveSecurityQuestions = (answers: Answers, questions: readonly SecurityQuestion[]) => {
    const data = new FormData();
    data.append('answers', composeAnswers(questions, answers));
    return postData({ baseURL: envConfig.SIGNUP_TESTING_ZT, path: 'store/save-security-answers', data });
  };
  return { saveSecurityQuestions };
};
