import { useRef } from 'react';
import type { SignUpRecord } from '@/auth/routes';
import type { SurveyRecord } from '@/auth/signUp/rules/survey';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { parseJSONObjectString } from '@/core/values/json';
import { getRegisterObject } from '@/core/values/storeRegistration';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { Toast } from '@/ui/overlays/Toast';
import { useGetSurveyByMobile } from './useGetSurveyByMobile';
import { useInsertSurvey } from './useInsertSurvey';
import { type StoreExists, useIsStoreExistsV2 } from './useIsStoreExists';
import { useUpdateSurveyByMobile } from './useUpdateSurveyByMobile';

interface Options {
  onCompletedUpdatingSurvey?: (survey: SurveyRecord<SignUpRecord>) => void;
  onCompletedInsertSurvey?: (survey: SurveyRecord<SignUpRecord>) => void;
  onErrorUpserting?: (error: RequestFailure) => void;
  /** Runs if the number already belongs to a store. Then nothing was saved. */
  onErrorAccountAlreadyExists?: (firstApp: StoreExists['firstApp']) => void;
}

/** The server's message for a number without a survey. */
const notFound = "Record not found for 'Survey' model";

const withForm = (survey?: SurveyRecord | null) =>
  ({ ...survey, form_data: parseJSONObjectString(survey?.form_data) }) as SurveyRecord<SignUpRecord>;

/**
 * Starts a sign-up, or continues an earlier one with the same number. Earlier values stay unless the new record
 * replaces them.
 */
export const useUpsertSurveyByMobile = ({
  onCompletedUpdatingSurvey,
  onCompletedInsertSurvey,
  onErrorUpserting,
  onErrorAccountAlreadyExists,
}: Options = {}) => {
  const { pending, waitFor } = usePending();
  const asked = useRef<{ mobileNumber: string | null; record: SignUpRecord }>({ mobileNumber: null, record: {} });

  const failWith = (title: string) => (error: RequestFailure) => {
    Toast({ message: title + error.message });
    onErrorUpserting?.(error);
  };

  const { callInsertSurvey } = useInsertSurvey({
    onCompleted: (survey) => onCompletedInsertSurvey?.(withForm(survey)),
    onError: failWith('Sign Up Failed: '),
  });

  const { callUpdateSurveyByMobile } = useUpdateSurveyByMobile({
    onCompleted: (survey) => onCompletedUpdatingSurvey?.(withForm(survey)),
    onError: failWith('Sign Up Update Failed: '),
  });

  const { callGetSurveyByMobile } = useGetSurveyByMobile({
    onCompleted: (survey) => {
      const { mobileNumber, record } = asked.current;
      return callUpdateSurveyByMobile({
        mobile: mobileNumber,
        formData: { ...withForm(survey).form_data, ...getRegisterObject(record, true) },
      });
    },
    onError: ({ graphQLErrors: [first], message }) => {
      if (first?.message === notFound) return callInsertSurvey({ formData: getRegisterObject(asked.current.record) });
      Toast({ message: message || 'Store is an exisiting store' });
    },
  });

  const { callIsStoreExistsV2 } = useIsStoreExistsV2({
    onCompleted: (answer) => {
      if (!answer?.isExists) return callGetSurveyByMobile({ mobileNumber: asked.current.mobileNumber });
      const { firstApp = null, isExists, isActivated } = answer;
      if (onErrorAccountAlreadyExists) {
        sessionOperations.storeIsDeviceExistsDetails(firstApp, isExists, Boolean(isActivated));
        onErrorAccountAlreadyExists(firstApp);
      }
    },
    onError: ({ message }) => Toast({ message: message || envConfig.DEFAULT_ERROR_MESSAGE }),
  });

  const callUpsertSurveyByMobile = ({
    mobileNumber = null,
    record = {},
  }: {
    mobileNumber?: string | null;
    record?: SignUpRecord;
  }) =>
    waitFor('survey', () => {
      asked.current = { mobileNumber, record };
      return callIsStoreExistsV2({ mobileNumber });
    });

  return { isSurveyUpserting: pending !== '', callUpsertSurveyByMobile };
};
