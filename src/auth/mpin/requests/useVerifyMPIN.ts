import { useState } from 'react';
import { VERIFY_MPIN } from '@/auth/requests/authGraphqlDocuments';
import { firebaseAuthSignIn } from '@/auth/requests/firebaseAuth';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { hasTokens, type SessionTokens, useCompleteLogin } from '@/auth/requests/useCompleteLogin';
import { type MPINFailure, toMPINFailure } from '@/auth/rules/mpinFailure';
import { isMPINLogin } from '@/auth/rules/mpinFlowHelpers';
import { mpinProofMarks, resetIsNewDeviceFlag } from '@/auth/state/phoneStanding';
import { texts } from '@/auth/texts';
import { MPIN_VERIFICATION_SOURCES } from '@/contract/mpin';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { getSession } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { answered } from '@/services/requests/requestFailure';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { useZTMutation } from '@/services/requests/useZTMutation';

interface Options {
  /** Ten digits. */
  mobileNumber?: string;
  /** One of MPIN_SOURCES. If it is the login, the right MPIN also signs the owner in. */
  source?: string;
  onCompleted?: () => void;
  onFailed: (failure: MPINFailure) => void;
}

/** Checks the owner's 4-digit MPIN. After a login, `loading` stays true until the signed-in screens are open. */
export const useVerifyMPIN = ({
  mobileNumber = '',
  source = MPIN_VERIFICATION_SOURCES.LOGIN,
  onCompleted,
  onFailed,
}: Options) => {
  const [isEntering, setEntering] = useState(false);
  const completeLogin = useCompleteLogin(() => setEntering(false));

  const logIn = async (tokens: SessionTokens) => {
    setEntering(true);
    await firebaseAuthSignIn();
    resetIsNewDeviceFlag();
    completeLogin({
      tokens,
      marks: [[storageKeys.CONTACT_NO, `0${mobileNumber}`], ...mpinProofMarks],
    });
  };

  const { queryData, loading } = useZTMutation<{ response: SessionTokens }>({
    query: VERIFY_MPIN,
    location: 'VERIFY_MPIN',
    isProof: true,
    onCompleted: async (answer) => {
      const response = answered(answer.response);
      if (isMPINLogin(source)) {
        if (!hasTokens(response)) return onFailed({ message: texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN });
        await logIn(response);
      } else if (!getSession().isTokenExpired) {
        // The service may have ended the sign-in of the old tokens when it made new ones.
        saveTokens(response);
      }
      onCompleted?.();
    },
    onError: (error) => onFailed({ ...toMPINFailure(error), isRefusal: error.isRefusal }),
  });

  const verifyMPIN = (check: { mobileNumber: string; mpin: string }) =>
    getShieldDeviceIntelligence({
      mobileNumber: check.mobileNumber,
      mpin: check.mpin,
      onShieldDataReceived: (variables) =>
        queryData({ variables: { ...variables, deviceIntelligence: storedDeviceIntelligence() } }),
      onShieldDataFailed: () => onFailed({ message: appStrings.SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER }),
    });

  return { verifyMPIN, loading: loading || isEntering };
};
