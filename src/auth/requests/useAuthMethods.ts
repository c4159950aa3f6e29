import { useEffect } from 'react';
import { view_authentication_method } from '@/analytics/events/signIn';
import { type AuthMethodsAnswer, toLoginMethods } from '@/auth/rules/loginMethods';
import { OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { toSentNumber } from '@/auth/rules/sentNumber';
import { getAuthMethodsCommaSeparated } from '@/auth/rules/verificationOptionList';
import { useScreenReturn } from '@/core/screenFocus';
import { runOperation } from '@/services/requests/runOperation';
import { useLoad } from '@/services/requests/useLoad';
import { GET_AUTH_METHODS } from './authGraphqlDocuments';

/** Loads the methods by which the owner of a mobile number can verify their identity. */
export const fetchAuthMethods = async (
  mobileNumber: string | null = null,
  requestType: string = OTP_REQUEST_TYPE.login,
) => {
  const { response } = await runOperation<{ response?: AuthMethodsAnswer | null }>({
    query: GET_AUTH_METHODS,
    location: 'GET_AUTH_METHODS',
    variables: { mobileNumber: toSentNumber(mobileNumber), requestType },
  });
  return toLoginMethods(response);
};

interface AuthMethodsOfScreen {
  mobileNumber: string;
  requestType?: string;
  /** The next two values are parameters of the event `view_authentication_method`. */
  use_case: string;
  current_screen_name: string;
}

/** Loads the verification methods for a number when a screen opens. */
export const useAuthMethods = ({ mobileNumber, requestType, ...about }: AuthMethodsOfScreen) => {
  const loaded = useLoad(() => fetchAuthMethods(mobileNumber, requestType), mobileNumber);
  // Load the methods again when the owner comes back to the screen, because a method may be blocked by now.
  useScreenReturn(loaded.reload);
  useEffect(() => {
    if (!loaded.data) return;
    const authentication_method = getAuthMethodsCommaSeparated(loaded.data).join(',');
    view_authentication_method({ parameters: { authentication_method, ...about } });
  }, [loaded.data]);
  return loaded;
};
