import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { recordError } from '@/platform/vendors/crashReports';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { TimeoutCodes } from '@/services/requests/sending/getEservicesRequestTimeout';
import { noAuthPostRequest } from '@/services/requests/sending/noAuthPostRequest';
import { type RestBody, sendRest } from '@/services/requests/sending/sendRest';

// Requests to the sign-up service, which finds an owner by the mobile number. Callers pass ten digits, without the
// leading 0.

interface Callbacks<Data, Failure> {
  onCompleted?: (answer: RestBody<Data>) => void;
  onFailed?: (failure: Failure) => void;
}

export interface CheckedMPIN {
  is_verified?: boolean;
  is_device_blocked?: boolean;
  msg?: string;
  blocked_time?: number | string;
  blocked_until?: string;
}

interface MPINCheck extends Callbacks<CheckedMPIN, string> {
  mpin: string;
  mobileNumber: string;
  forceLogin?: boolean;
}

export const verifyMPinByPhoneNumber = ({ mpin, mobileNumber, forceLogin = false, onCompleted, onFailed }: MPINCheck) =>
  noAuthPostRequest<CheckedMPIN>({
    baseURL: envConfig.SIGNUP_TESTING_ZT,
    path: 'auth/verify-mpin-by-phone-number',
    data: { mpin, mobile: `0${mobileNumber}`, force_login: forceLogin },
    isUrlEncoded: true,
    successCallback: onCompleted,
    failCallback: ({ error, refusal }) => (refusal ? onCompleted?.(refusal) : onFailed?.(error)),
  });

const numberChange = 'TYPE_UPDATE_STORE_MOBILE_NUMBER';

/** The service's answer to a request that failed. If there was no answer, only `error` is set. */
export interface NumberChangeFailure {
  error?: { message?: string };
  message?: string;
  code?: string | number;
  /** The service has refused the request. After any other failure, it may have done the work. */
  isRefusal?: boolean;
}

export const failureMessage = ({ error, message }: NumberChangeFailure) =>
  error?.message || message || envConfig.DEFAULT_ERROR_MESSAGE;

const post = async ({
  path,
  data,
  onCompleted,
  onFailed,
}: Callbacks<unknown, NumberChangeFailure> & { path: string; data: object }) => {
  if (!path) return;
  const answer = await sendRest({
    method: 'POST',
    baseURL: envConfig.SIGNUP_TESTING_ZT,
    path,
    headers: { ...envConfig.ZENTARO_APP_HTTP_HEADERS, 'content-type': 'application/x-www-form-urlencoded' },
    data,
    timeout: TimeoutCodes.DEFAULT_READ_TIMEOUT,
  }).catch(({ networkError, message, isRefusal }: RequestFailure) => {
    const result = networkError?.result;
    const reason = isEmpty(result) ? { error: { message: message || envConfig.DEFAULT_ERROR_MESSAGE } } : result;
    onFailed?.({ ...reason, isRefusal });
  });
  if (!answer) return;
  if (answer.data.success === false) return onFailed?.({ ...answer.data, isRefusal: true });
  try {
    onCompleted?.(answer.data);
  } catch (error) {
    // Only `onCompleted` has failed. The service has already sent the code or changed the number, so show no error.
    recordError(error);
  }
};

interface CodeRequest extends Callbacks<unknown, NumberChangeFailure> {
  input_number: string;
  type?: string;
  path?: string;
}

export const sendOtp = ({
  input_number,
  type = numberChange,
  path = 'otp/send-otp-to-contact-num',
  ...rest
}: CodeRequest) => post({ ...rest, path, data: { contact_no: `0${input_number}`, type } });

interface NumberChange extends Callbacks<unknown, NumberChangeFailure> {
  contact_no: string;
  old_mobile_number: string;
  code: string;
  type?: string;
  path?: string;
}

/** Checks the code sent to the new number and, when it is right, changes the store's number. */
export const verifyOTPforChangeNumber = ({
  contact_no,
  old_mobile_number,
  code,
  type = numberChange,
  path = 'otp/verify-otp-by-contact-num',
  ...rest
}: NumberChange) =>
  post({
    ...rest,
    path,
    data: { contact_no: `0${contact_no}`, type, old_mobile_number: `0${old_mobile_number}`, code },
  });
