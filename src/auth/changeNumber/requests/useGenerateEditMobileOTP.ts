import { GENERATE_OTP_EDIT_MOBILE_NUMBER } from '@/auth/requests/authGraphqlDocuments';
import { envConfig } from '@/core/settings/envConfig';
import { answered } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';

/** What the service knows about a number. For the account's new number, only `isExisting` is set. */
export interface NumberCheck {
  isExisting?: boolean;
  isEditable?: boolean;
  hasMpin?: boolean;
  hasSecurityQuestions?: boolean;
}

interface Answer {
  response?: NumberCheck | null;
}

interface Check {
  /** The number with its leading 0. */
  mobileNumber: string;
  isOldNumber: boolean;
}

/** Asks the service whether an account's old number may be changed, or whether a new number is free. */
export const useGenerateEditMobileOTP = (onCompleted: (answer: Answer) => void) => {
  const { queryData, loading } = useZTMutation<Answer>({
    query: GENERATE_OTP_EDIT_MOBILE_NUMBER,
    location: 'GENERATE_OTP_EDIT_MOBILE_NUMBER',
    onCompleted: ({ response }) => onCompleted({ response: answered(response) }),
    onError: ({ message }) => Toast({ message: message || envConfig.DEFAULT_ERROR_MESSAGE, isShort: false }),
  });
  const generateOTP = (check: Check) =>
    queryData({ variables: { ...check, checkMpin: true, checkSecurityQuestions: true } });
  return { generateOTP, isGeneratingOTP: loading };
};
