import { type Answers, composeAnswers, type SecurityQuestion } from '@/auth/rules/securityQuestions';
import { envConfig } from '@/core/settings/envConfig';
import { useRestAPIs } from '@/services/requests/useRestAPIs';

/** Sends a signed-in owner's answers to the service. `onCompleted` gets true if they were saved. */
export const useSaveSecurityQuestions = (onCompleted: (isSaved: boolean) => void) => {
  const fail = () => onCompleted(false);
  const { postData } = useRestAPIs({
    onCompleted: () => onCompleted(true),
    onFailed: fail,
    onTimeout: fail,
  });
  const saveSecurityQuestions = (answers: Answers, questions: readonly SecurityQuestion[]) => {
    const data = new FormData();
    data.append('answers', composeAnswers(questions, answers));
    return postData({ baseURL: envConfig.SIGNUP_TESTING_ZT, path: 'store/save-security-answers', data });
  };
  return { saveSecurityQuestions };
};
