import { type MPINFailure, toMPINFailure } from '@/auth/rules/mpinFailure';
import { isMPINLogin } from '@/auth/rules/mpinFlowHelpers';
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
import type { VerifiedOTP } from './useVerifyOTP';

interface Options {
  /** Ten digits. */
  mobileNumber?: string;
  /** One of MPIN_SOURCES. A login also signs the owner in. */
  source?: string;
  onCompleted?: () => void;
  onFailed: (failure: MPINFailure) => void;
}

/** Checks the owner's 4-digit MPIN. */
export const useVerifyMPIN = ({
  mobileNumber = '',
  source = MPIN_VERIFICATION_SOURCES.LOGIN,
  onCompleted,
  onFailed,
}: Options) => {
  const { runGetBigProfile } = useCacheBigProfile(sessionOperations.signOut);

  const completeLogin = async ({ response }: VerifiedOTP) => {
    saveTokens(response);
    await firebaseAuthSignIn();
    resetIsNewDeviceFlag();
    keyValueStore.multiSet([
      [storageKeys.CONTACT_NO, `0${mobileNumber}`],
      [storageKeys.MPIN_STATUS, JSON.stringify({ status: MPIN_SETUP_STATUS.ACTIVE })],
    ]);
    runGetBigProfile();
  };

  const { queryData, loading } = useZTMutation<VerifiedOTP>({
    query: VERIFY_MPIN,
    location: 'VERIFY_MPIN',
    onCompleted: async (answer) => {
      if (isMPINLogin(source)) await completeLogin(answer);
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

  return { verifyMPIN, loading };
};
