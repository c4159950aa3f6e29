import { useRef, useState } from 'react';
import { useFinishSignup } from '@/analytics/events/signIn';
import { firebaseAuthSignIn } from '@/auth/requests/firebaseAuth';
import { hasTokens, type SessionTokens, useCompleteLogin } from '@/auth/requests/useCompleteLogin';
import type { SignUpRecord } from '@/auth/routes';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { toJSONStringify } from '@/core/values/json';
import { resetOrderToolTips } from '@/education/rules/resetOrderToolTips';
import { ENROLL_STORE_BY_SURVEY_ID } from '@/profile/requests/selfSignUpQueries';
import { getReferrerCode, removeReferrerCode } from '@/rewards/rules/referrerCode';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';

export interface Enrolment {
  response?:
    | (SessionTokens & {
        id?: string;
        name?: string;
        idToken?: string | null;
        vantiro_partner?: string | null;
        vantiro_config?: string | null;
        fmcg_account_id?: string;
        state?: string;
        message?: string;
      })
    | null;
}

interface Options {
  /** Runs before the new store is signed in. */
  onCompleted?: (answer: Enrolment) => void;
  onError?: (error: RequestFailure) => void;
  /** Runs if the store exists, but its owner has to log in. */
  onSignInFailed?: () => void;
}

interface Application {
  formData?: SignUpRecord;
  surveyID?: string | null;
  deviceIntelligence?: unknown;
}

const asNew = [envConfig.IS_NEW_SELF_SIGNUP, 'TRUE'] as const;

/**
 * Creates a store from a survey and signs it in. `isRegistering` then stays true until the signed-in screens are open.
 */
export const useEnrollStoreBySurveyID = ({ onCompleted, onError, onSignInFailed }: Options = {}) => {
  const [isRegistering, setRegistering] = useState(false);
  const contactNumber = useRef('');
  const { runEventFinishSignUp } = useFinishSignup();
  const completeLogin = useCompleteLogin(() => {
    // Save again that this store is new, because the failed sign-in can delete the saved data.
    keyValueStore.set(...asNew);
    setRegistering(false);
    onSignInFailed?.();
  });

  const { queryData, loading, called } = useZTMutation<Enrolment>({
    query: ENROLL_STORE_BY_SURVEY_ID,
    location: 'ENROLL_STORE_BY_SURVEY_ID',
    onCompleted: (answer) => {
      const store = answer.response;
      if (hasTokens(store)) {
        removeReferrerCode();
        resetOrderToolTips();
        Toast({ message: texts.ENROLLING_STORE, kind: 'note' });
        firebaseAuthSignIn().then(() => {
          // Save this id only together with the tokens. If the phone had the id but no token, the next start would
          // treat the sign-in as expired.
          keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, store.fmcg_account_id);
          completeLogin({
            tokens: store,
            report: runEventFinishSignUp,
            marks: [asNew, [storageKeys.CONTACT_NO, contactNumber.current]],
          });
        });
      } else {
        Toast({ message: texts.ERROR_ENROLL_STORE_NO_RESPONSE });
        setRegistering(false);
      }
      onCompleted?.(answer);
    },
    onError: (error) => {
      setTimeout(() => Toast({ message: `${texts.ERROR_ENROLL_STORE} ${error.message}`, isShort: false }), 300);
      onError?.(error);
      setRegistering(false);
    },
  });

  const callEnrollStoreBySurveyID = ({ formData, surveyID = null, deviceIntelligence }: Application) => {
    setRegistering(true);
    contactNumber.current = formData?.contact_no ?? '';
    return queryData({
      variables: {
        formData: formData ? toJSONStringify(formData) : null,
        surveyID,
        referrerCode: getReferrerCode(),
        deviceIntelligence,
      },
    });
  };

  return { callEnrollStoreBySurveyID, called, loading, isRegistering };
};
