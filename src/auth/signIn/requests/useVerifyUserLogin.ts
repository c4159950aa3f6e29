import { useState } from 'react';
import { finish_signin } from '@/analytics/events/signIn';
import { VERIFY_USER_LOGIN } from '@/auth/requests/authGraphqlDocuments';
import { firebaseAuthSignIn } from '@/auth/requests/firebaseAuth';
import { hasTokens, type SessionTokens, useCompleteLogin } from '@/auth/requests/useCompleteLogin';
import { signInTexts } from '@/auth/signInTexts';
import { texts } from '@/auth/texts';
import { storageKeys } from '@/contract/names/storageKeys';
import { envConfig } from '@/core/settings/envConfig';
import { useGoBack } from '@/core/useGoBack';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';

const describe = ({ networkError, message, graphQLErrors: [first] }: RequestFailure) => {
  if (networkError) return `${texts.NETWORK_ERROR_MESSAGE} ${message}`;
  return first ? first.message || texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN : signInTexts.INVALID_ACCOUNT_DETAILS;
};

/**
 * Signs in with a user name and a password. If `stopAfterCallback` is true, the caller has to complete the sign-in. If
 * `onErrorMessage` is null, a toast shows the error.
 */
export const useVerifyUserLogin = (
  onErrorMessage: ((message: string) => void) | null = () => {},
  onCompleted?: (response?: SessionTokens | null) => void,
  stopAfterCallback = false,
) => {
  const [loading, setLoading] = useState(false);
  const goBack = useGoBack();
  const completeLogin = useCompleteLogin(() => {
    setLoading(false);
    goBack();
  });

  const fail = (message: string) => {
    if (onErrorMessage) onErrorMessage(message);
    else Toast({ message, isShort: false });
    setLoading(false);
  };

  const { queryData, error } = useZTMutation<{ response?: SessionTokens | null }>({
    query: VERIFY_USER_LOGIN,
    location: 'VERIFY_USER_LOGIN',
    onCompleted: async ({ response }) => {
      await firebaseAuthSignIn();
      onCompleted?.(response);
      if (stopAfterCallback) return;
      if (!hasTokens(response)) return fail(texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN);
      completeLogin({
        tokens: response,
        report: () => finish_signin({ parameters: { current_screen_name: 'RaziRerificationActivity' } }),
        marks: [
          [envConfig.IS_NEW_SELF_SIGNUP, 'FALSE'],
          [envConfig.IS_TERMS_ACCEPTED, 'FALSE'],
          // Clear the stored mobile number. The app stores the right one after it has loaded the profile.
          [storageKeys.CONTACT_NO, ''],
        ],
      });
    },
    onError: (failure) => fail(describe(failure)),
  });

  const callVerifyUserLogin = ({ username = '', password = '' }: { username?: string; password?: string }) => {
    setLoading(true);
    return queryData({ variables: { username, password } });
  };

  return { callVerifyUserLogin, loading, error };
};
