import { useState } from 'react';
import type { SurveyRecord } from '@/auth/signUp/rules/survey';
import { GET_SURVEY_BY_MOBILE } from '@/profile/requests/selfSignUpQueries';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { sendGraphQL } from '@/services/requests/sending/sendGraphQL';

interface Options {
  onCompleted?: (survey?: SurveyRecord | null) => unknown;
  onError?: (error: RequestFailure) => unknown;
}

/** Loads the survey of a number. Many numbers have none, so a missing survey isn't reported as an error. */
export const useGetSurveyByMobile = ({ onCompleted, onError }: Options = {}) => {
  const [state, setState] = useState({ loading: false, called: false });

  const callGetSurveyByMobile = async ({ mobileNumber = null }: { mobileNumber?: string | null } = {}) => {
    setState({ loading: true, called: true });
    const { response, error } = await sendGraphQL<{ response?: SurveyRecord | null }>({
      query: GET_SURVEY_BY_MOBILE,
      variables: { mobileNumber },
    }).then(
      ({ response }) => ({ response, error: undefined }),
      (error: RequestFailure) => ({ response: undefined, error }),
    );
    setState({ loading: false, called: true });
    await (error ? onError?.(error) : onCompleted?.(response));
  };

  return { callGetSurveyByMobile, ...state };
};
