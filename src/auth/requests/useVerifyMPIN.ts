import { type MPINFailure, toMPINFailure } from '@/auth/rules/mpinFailure';
import { isMPINLogin } from '@/auth/rules/mpinFlowHelpers';
import { dropMpinResetTokens } from '@/auth/state/mpinMarks';
import { resetIsNewDeviceFlag } from '@/auth/state/signInMarks';
import { texts } from '@/auth/texts';
import { MPIN_SETUP_STATUS, MPIN_VERIFICATION_SOURCES } from '@/contract/mpin';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { storedDeviceIntelligence } from '@/services/requests/refreshDeviceIntelligence';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { VERIFY_MPIN } from './authGraphqlDocuments';
import { firebaseAuthSignIn } from './firebaseAuth';
import { getShieldDeviceIntelligence } from './shieldDeviceIntelligence';
import { useCacheBigProfile } from './useCacheBigProfile';
import { hasTokens, type SessionTokens } from './useCompleteLogin';

interface Options {
  /** Ten digits. */
  mobileNumber?: string;
  /** One of MPIN_SOURCES. A login also signs the owner in. */
  source?: string;
  onCompleted?: () => void;
  onFailed: (failure: MPINFailure) => void;
}

/** Checks the owner's 4-digit MPIN. `loading` lasts until a login has brought the profile. */
export const useVerifyMPIN = ({
  mobileNumber = '',
  source = MPIN_VERIFICATION_SOURCES.LOGIN,
  onCompleted,
  onFailed,
}: Options) => {
  const { runGetBigProfile, loading: isEntering } = useCacheBigProfile(sessionOperations.signOut);

  const completeLogin = async (tokens: SessionTokens) => {
    dropMpinResetTokens();
    saveTokens(tokens);
    await firebaseAuthSignIn();
    resetIsNewDeviceFlag();
    keyValueStore.multiSet([
      [storageKeys.CONTACT_NO, `0${mobileNumber}`],
      [storageKeys.MPIN_STATUS, JSON.stringify({ status: MPIN_SETUP_STATUS.ACTIVE })],
    ]);
    runGetBigProfile();
  };

  const { queryData, loading } = useZTMutation<{ response?: SessionTokens | null }>({
    query: VERIFY_MPIN,
    location: 'VERIFY_MPIN',
    onCompleted: async ({ response }) => {
      if (isMPINLogin(source)) {
        if (!hasTokens(response)) return onFailed({ message: texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN });
        await completeLogin(response);
      }
      onCompleted?.();
    },
    onError: (error) => onFailed(toMPINFailure(error)),
  });

  const verifyMPIN = (check: { mobileNumber: string; mpin: string }) =>
    getShieldDeviceIntelligence({
      mobileNumber: check.mobileNumber,
      mpin: check.mpin,
      onShieldDataReceived: (variables) =>
        queryData({ variables: { ...variables, deviceIntelligence: storedDeviceIntelligence() } }),
      onShieldDataFailed: () => onFailed({ message: texts.SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER }),
    });

  return { verifyMPIN, loading: loading || isEntering };
};
