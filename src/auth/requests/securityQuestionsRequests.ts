import { type AnswerCheck, type Answers, composeAnswers, type SecurityQuestion } from '@/auth/rules/securityQuestions';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { isUnAuthorized } from '@/core/values/statusTests';
import { getRequestSignUp } from '@/services/requests/sending/getRequestSignUp';
import { noAuthPostRequest } from '@/services/requests/sending/noAuthPostRequest';
import type { RestBody } from '@/services/requests/sending/sendRest';
import { warnIfOffline } from '@/ui/overlays/Toast';

interface QuestionList {
  questions?: { list?: readonly SecurityQuestion[]; remaining_attempt?: number };
  remaining_attempt?: number;
}

/** These requests also work before a sign-in. They return false if they fail. */
export const securityQuestionsRequests = {
  /**
   * Loads the questions that an account has to answer. If `mobile` is set (with its leading 0), it loads the questions
   * that this number's account has already answered.
   */
  fetchSecurityQuestions: async (mobile = ''): Promise<QuestionList | number | false> => {
    if (await warnIfOffline(false)) return false;
    return new Promise((resolve) => {
      getRequestSignUp<QuestionList>({
        path: 'store/security-questions',
        params: mobile ? { mobile, only_answered: true } : undefined,
        successCallback: (reply) => {
          if (isUnAuthorized(reply)) return resolve(envConfig.HTTP_STATUS_CODE_UNAUTHORIZED);
          resolve(reply.success !== false && !isEmpty(reply.data?.questions) && reply.data ? reply.data : false);
        },
        failCallback: () => resolve(false),
      });
    });
  },

  verifySecurityQuestions: async (
    questions: readonly SecurityQuestion[],
    answers: Answers,
    mobile: string,
  ): Promise<RestBody<AnswerCheck> | false> => {
    if (await warnIfOffline(false)) return false;
    const form = new FormData();
    form.append('answers', composeAnswers(questions, answers));
    form.append('mobile', mobile);
    return new Promise((resolve) => {
      noAuthPostRequest<AnswerCheck>({
        baseURL: envConfig.SIGNUP_TESTING_ZT,
        path: 'store-app-faq/verify-security-answer',
        data: form,
        successCallback: resolve,
        failCallback: ({ refusal }) => resolve(refusal ?? false),
      });
    });
  },
};
