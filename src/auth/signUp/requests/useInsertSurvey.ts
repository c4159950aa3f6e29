import type { SignUpRecord } from '@/auth/routes';
import { modifySurveyResponse, type SurveyRecord } from '@/auth/signUp/rules/survey';
import { toJSONStringify } from '@/core/values/json';
import { INSERT_SURVEY } from '@/profile/requests/selfSignUpQueries';
import { getReferrerCode } from '@/rewards/rules/referrerCode';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';

interface Options {
  onCompleted?: (survey: SurveyRecord) => void;
  onError?: (error: RequestFailure) => void;
}

interface NewSurvey {
  formData?: SignUpRecord;
  systemLatitude?: number;
  systemLongitude?: number;
}

/** Saves the first record of a sign-up on the server. */
export const useInsertSurvey = ({ onCompleted, onError }: Options = {}) => {
  const { queryData, loading, called } = useZTMutation<
    { response: Partial<SurveyRecord> },
    { formData: string | null; [field: string]: unknown }
  >({
    query: INSERT_SURVEY,
    location: 'useCallInsertSurvey',
    // If the answer has no `form_data`, the service has saved what was sent.
    onCompleted: ({ response }, sent) =>
      onCompleted?.(modifySurveyResponse({ form_data: sent?.formData ?? '', ...response })),
    onError,
  });

  const callInsertSurvey = ({ formData, systemLatitude = 0, systemLongitude = 0 }: NewSurvey = {}) =>
    queryData({
      variables: {
        formData: toJSONStringify(formData ?? null) || null,
        systemLatitude,
        systemLongitude,
        referrerCode: getReferrerCode(),
      },
    });

  return { callInsertSurvey, loading, called };
};
