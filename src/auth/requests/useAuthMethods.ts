import { type AuthMethodsAnswer, toLoginMethods } from '@/auth/rules/loginMethods';
import { OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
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
  return toLoginMethods(response ?? {});
};

/** Loads these ways for a screen. */
export const useAuthMethods = (mobileNumber: string, requestType?: string) => {
  const loaded = useLoad(() => fetchAuthMethods(mobileNumber, requestType), mobileNumber);
  // A way that was open may be blocked when the owner comes back from it.
  useScreenReturn(loaded.reload);
  return loaded;
};
