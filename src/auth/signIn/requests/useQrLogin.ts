import { useEffect, useState } from 'react';
import { finish_signin, success_otp } from '@/analytics/events/signIn';
import { GET_TOVRA_ACCOUNT_LOGIN_ELIGIBILITY, LOGIN_QR_TOVRA_ACCOUNT } from '@/auth/requests/authGraphqlDocuments';
import { firebaseAuthSignIn } from '@/auth/requests/firebaseAuth';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { hasTokens, type SessionTokens, useCompleteLogin } from '@/auth/requests/useCompleteLogin';
import { texts } from '@/auth/texts';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { useGoBack } from '@/core/useGoBack';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { useZTMutation } from '@/services/requests/useZTMutation';

/** True if the store with this mobile number may sign in with an agent's QR code. */
export const useQrLoginEligibility = (mobile_number: string) => {
  const [isAllowQrLogin, setAllowed] = useState(false);
  const { queryData } = useZTLazyQuery<{ response?: { isAllowQrLogin?: boolean } | null }>({
    query: GET_TOVRA_ACCOUNT_LOGIN_ELIGIBILITY,
    location: 'GET_TOVRA_ACCOUNT_LOGIN_ELIGIBILITY',
    onCompleted: ({ response }) => setAllowed(response?.isAllowQrLogin === true),
  });
  useEffect(() => void queryData({ variables: { mobile_number } }), [mobile_number]);
  return isAllowQrLogin;
};

const parameters = { current_screen_name: screenNames.AgentQRCodeScanner };

interface QrLogin {
  /** The store's number, in the format in which it is sent and stored. */
  mobileNumber: string;
  /** Runs when the new tokens are saved. The app is still loading the store's profile then. */
  onSignedIn: () => void;
  onFailed: (reason: string) => void;
}

/** Signs a store in with an agent's QR code. */
export const useQrLogin = ({ mobileNumber, onSignedIn, onFailed }: QrLogin) => {
  const goBack = useGoBack();
  const refuse = () => onFailed(texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN);
  const completeLogin = useCompleteLogin(() => {
    goBack();
    refuse();
  });

  const { queryData } = useZTMutation<{ loginQrTovraAccount?: SessionTokens | null }>({
    query: LOGIN_QR_TOVRA_ACCOUNT,
    location: 'LOGIN_QR_TOVRA_ACCOUNT',
    onCompleted: async ({ loginQrTovraAccount: tokens }) => {
      if (!hasTokens(tokens)) return refuse();
      await firebaseAuthSignIn();
      sessionOperations.setShowSecurityQuestions(false, true, true);
      completeLogin({
        tokens,
        report: () => {
          success_otp({ parameters });
          finish_signin({ parameters });
        },
        marks: [
          [storageKeys.CONTACT_NO, mobileNumber],
          [storageKeys.IS_SIGNED_IN_BY_AGENT, 'TRUE'],
        ],
      });
      onSignedIn();
    },
    onError: ({ message }) => onFailed(message || envConfig.DEFAULT_ERROR_MESSAGE),
  });

  return (qr_code: string, agent_username: string) => {
    keyValueStore.multiSet([
      [envConfig.IS_NEW_SELF_SIGNUP, 'FALSE'],
      [envConfig.IS_TERMS_ACCEPTED, 'FALSE'],
    ]);
    return getShieldDeviceIntelligence({
      qr_code,
      agent_username,
      mobile_number: mobileNumber,
      onShieldDataReceived: (login) =>
        queryData({ variables: { ...login, deviceIntelligence: storedDeviceIntelligence() } }),
      onShieldDataFailed: refuse,
    });
  };
};
