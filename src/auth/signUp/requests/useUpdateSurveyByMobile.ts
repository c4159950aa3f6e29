import type { SignUpRecord } from '@/auth/routes';
import { modifySurveyResponse, type SurveyRecord } from '@/auth/signUp/rules/survey';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { toJSONStringify } from '@/core/values/json';
import { UPDATE_SURVEY_BY_MOBILE } from '@/profile/requests/selfSignUpQueries';
import { getReferrerCode } from '@/rewards/rules/referrerCode';
import { type RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';

interface Options {
  onCompleted?: (survey: SurveyRecord) => void;
  onError?: (error: RequestFailure) => void;
}

interface SurveyUpdate {
  mobile?: string | null;
  /** All answers of the sign-up. They replace the answers on the server. */
  formData?: SignUpRecord;
  systemLatitude?: number | null;
  systemLongitude?: number | null;
  /** True if the owner joins the waiting list, because the service doesn't reach the store's place yet. */
  isWaitlisted?: boolean;
  /** Where the store buys its goods now. */
  suppliers?: readonly string[];
}

/** Tells an owner that the answers of a sign-up step aren't saved, with the service's reason if it has refused them. */
export const tellNotSaved = (failure: RequestFailure) =>
  Toast({ message: refusalOf(failure) || texts.STORE_DETAILS_SAVING_FAILED });

/** Saves the answers of a sign-up step on the server. The caller has to tell the owner about a failure. */
export const useUpdateSurveyByMobile = ({ onCompleted, onError }: Options = {}) => {
  const { queryData, loading, called } = useZTMutation<
    { response: Partial<SurveyRecord> },
    { formData: string | null; [field: string]: unknown }
  >({
    query: UPDATE_SURVEY_BY_MOBILE,
    location: 'useUpdateSurveyByMobile',
    // If the answer has no `form_data`, the service has saved what was sent.
    onCompleted: ({ response }, sent) =>
      onCompleted?.(modifySurveyResponse({ form_data: sent?.formData ?? '', ...response })),
    onError,
  });

  const callUpdateSurveyByMobile = ({
    mobile = null,
    formData,
    systemLatitude = null,
    systemLongitude = null,
    isWaitlisted = false,
    suppliers = [],
  }: SurveyUpdate) =>
    queryData({
      variables: {
        mobile,
        formData: toJSONStringify(formData ?? null) || null,
        systemLatitude,
        systemLongitude,
        isWaitlisted,
        suppliers,
        referrerCode: getReferrerCode(),
      },
    });

  return { callUpdateSurveyByMobile, loading, called };
};
