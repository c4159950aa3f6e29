import { useEffect } from 'react';
import { view_authentication_method } from '@/analytics/events/signIn';
import { type AuthMethodsAnswer, toLoginMethods } from '@/auth/rules/loginMethods';
import { OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { getAuthMethodsCommaSeparated } from '@/auth/rules/verificationOptionList';
import { useScreenReturn } from '@/core/screenFocus';
import { runOperation } from '@/services/requests/runOperation';
import { useLoad } from '@/services/requests/useLoad';
import { GET_AUTH_METHODS } from './authGraphqlDocuments';

/** Asks in which ways the owner of a number may prove it now. */
export const fetchAuthMethods = async (
  mobileNumber: string | null = null,
  requestType: string = OTP_REQUEST_TYPE.login,
) => {
  const { response } = await runOperation<{ response?: AuthMethodsAnswer | null }>({
    query: GET_AUTH_METHODS,
    location: 'GET_AUTH_METHODS',
    variables: { mobileNumber: mobileNumber || null, requestType },
  });
  return toLoginMethods(response);
};

interface AuthMethodsOfScreen {
  mobileNumber: string;
  requestType?: string;
  /** What they are for, and where, in the event that tells which there are. */
  use_case: string;
  current_screen_name: string;
}

/** Loads these ways for a screen. */
export const useAuthMethods = ({ mobileNumber, requestType, ...about }: AuthMethodsOfScreen) => {
  const loaded = useLoad(() => fetchAuthMethods(mobileNumber, requestType), mobileNumber);
  // A way that was open may be blocked when the owner comes back from it.
  useScreenReturn(loaded.reload);
  useEffect(() => {
    if (!loaded.data) return;
    const authentication_method = getAuthMethodsCommaSeparated(loaded.data).join(',');
    view_authentication_method({ parameters: { authentication_method, ...about } });
  }, [loaded.data]);
  return loaded;
};
