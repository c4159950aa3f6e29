import { useRef, useState } from 'react';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { hasTokens } from '@/auth/requests/useCompleteLogin';
import type { SignUpRecord } from '@/auth/routes';
import { useEnrollStoreBySurveyID } from '@/auth/signUp/requests/useEnrollStoreBySurveyID';
import { useGetSurveyByMobile } from '@/auth/signUp/requests/useGetSurveyByMobile';
import { useIsStoreExists } from '@/auth/signUp/requests/useIsStoreExists';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { getRegisterObject } from '@/core/values/storeRegistration';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';

interface Enrolment {
  record: SignUpRecord;
  mobileNumber: string;
  /** Runs if creating the store has failed. Then `enrol` can be called again. */
  onFailed: (reason: string) => void;
  /** Runs if the store exists, but its owner has to log in. */
  onStoreExists: () => void;
}

/**
 * Creates the store of a sign-up after the owner has entered the right code. Even after a failure, the server may have
 * created the store. So the next attempt first asks whether the store exists.
 */
export const useEnrolment = ({ record, mobileNumber, onFailed, onStoreExists }: Enrolment) => {
  const isAccepted = useRef(false);
  const hasFailed = useRef(false);
  const [isPreparing, setPreparing] = useState(false);

  const fail = () => {
    hasFailed.current = true;
    setPreparing(false);
    onFailed(texts.ERROR_ENROLL_STORE_NO_RESPONSE);
  };
  const leaveToLogin = () => {
    setPreparing(false);
    onStoreExists();
  };

  const { callEnrollStoreBySurveyID, isRegistering } = useEnrollStoreBySurveyID({
    onCompleted: ({ response }) => {
      if (!hasTokens(response)) return fail();
      setPreparing(false);
    },
    onError: fail,
    onSignInFailed: leaveToLogin,
  });

  const { callGetSurveyByMobile } = useGetSurveyByMobile({
    onCompleted: (survey) =>
      callEnrollStoreBySurveyID({
        formData: { ...getRegisterObject(record), cluster_id: record.cluster_id },
        surveyID: survey?.id,
        deviceIntelligence: storedDeviceIntelligence(),
      }),
    onError: fail,
  });

  const apply = () =>
    getShieldDeviceIntelligence({
      onShieldDataReceived: () => callGetSurveyByMobile({ mobileNumber }),
      onShieldDataFailed: fail,
    });

  const { callIsStoreExists } = useIsStoreExists({
    onCompleted: (isThere) => (isThere ? leaveToLogin() : apply()),
    onError: fail,
  });

  const enrol = () => {
    isAccepted.current = true;
    setPreparing(true);
    return hasFailed.current ? callIsStoreExists({ mobileNumber }) : apply();
  };

  return {
    enrol,
    isEnrolling: isPreparing || isRegistering,
    isCodeAccepted: () => isAccepted.current,
    /** Call this when a new code was sent, because the owner has to enter the new code. */
    forgetCode: () => {
      isAccepted.current = false;
    },
  };
};
