import { useEffect, useRef, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { incorrect_otp, processing_sign_up, success_otp } from '@/analytics/events/signIn';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { type CodeRefusal, CodeRefusalDialog } from '@/auth/components/CodeRefusalDialog';
import { codeAttempts } from '@/auth/components/codeAttempts';
import { DigitScreen } from '@/auth/components/DigitScreen';
import { ResendCode } from '@/auth/components/ResendCode';
import { SentCodeNote } from '@/auth/components/SentCodeNote';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import { useSendCode } from '@/auth/components/useSendCode';
import { useGetAuthorizationFlow } from '@/auth/requests/useGetAuthorizationFlow';
import { OTP_REQUEST_TYPE, VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/rules/otpConstants';
import {
  attemptsLeft,
  getInvalidOTPReason,
  getOTPErrorRemainingVerificationAttempts,
  getOTPVerificationErrorCode,
  wrongCode,
} from '@/auth/rules/otpHelpers';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { verifyOtpTexts } from '@/auth/rules/verifyOtpTexts';
import { useEnrolment } from '@/auth/signUp/components/useEnrolment';
import { useSignUpVerifyOTP } from '@/auth/signUp/requests/useSignUpVerifyOTP';
import { getContactNumberInRecord } from '@/auth/signUp/rules/survey';
import { signUpTexts } from '@/auth/signUpTexts';
import { texts } from '@/auth/texts';
import { appSecurityUseCases } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { Toast, warnIfOffline } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.OTPVerificationActivity;
const codeLength = 6;
const { ATTEMPT_EXCEED, WRONG_OTP, EXPIRE_OTP } = VERIFY_OTP_GQL_ERROR_CODES;

/** Asks for the code that verifies the number of a new store. Then it creates the store and signs it in. */
const SelfSignUpVerifyOTP = ({ route, navigation }: ScreenProps<'SelfSignUpVerifyOTP'>) => {
  const { record, deliveryChannel } = route.params;
  const [sentBy, setSentBy] = useState(deliveryChannel);
  const mobileNumber = route.params.mobileNumber || getContactNumberInRecord(record);
  const mobile = lastTenDigits(mobileNumber);
  const { flowEventParameter } = useGetAuthorizationFlow();
  const parameters = { current_screen_name, ...flowEventParameter };
  const failedAttempts = useRef(0);
  const startedAt = useRef(0);
  const resends = useRef(0);
  const [refusal, setRefusal] = useState<CodeRefusal>();
  const [isResent, setResent] = useState(false);

  const { enrol, isCodeAccepted, isEnrolling, forgetCode } = useEnrolment({
    record,
    mobileNumber,
    onFailed: (reason) => entry.fail(reason),
    onStoreExists: () => {
      Toast({ message: signUpTexts.YOUR_STORE_IS_READY, isShort: false, kind: 'good' });
      navigation.navigate('LoginMethod', { mobile, startTime: getCurrentTime() });
    },
  });

  const logAttemptAuthentication = codeAttempts({
    useCase: appSecurityUseCases.SignUp,
    deliveryChannel: sentBy,
    failedAttempts,
  });

  const tryOtherMethods = (name: string) => () => {
    setRefusal(undefined);
    click_button({ parameters: { 'Button Name': name, current_screen_name } });
    navigation.goBack();
  };

  const acceptCode = () => {
    success_otp({ parameters: { ...parameters, failed_attempt_counts: failedAttempts.current } });
    logAttemptAuthentication(1);
    Toast({ message: signUpTexts.OTP_VERFIED_SUCCESSFULLY, isShort: false, kind: 'good' });
    callTTIEvent({
      componentName: ttiComponentNames.OTP_VERIFICATION_ACTIVITY.OTPVerificationDone,
      previousScreenName: screenHistory().previousScreen,
      startTime: startedAt.current,
      current_screen_name,
    });
    enrol();
  };

  const refuseCode = (error: RequestFailure) => {
    const code = getOTPVerificationErrorCode(error);
    const left = getOTPErrorRemainingVerificationAttempts(error);
    if (code === ATTEMPT_EXCEED) {
      entry.refuse(verifyOtpTexts.VERIFY_OTP_ERROR_MODAL.title_max_attempts);
      setRefusal({ isLast: true });
    } else if (code === WRONG_OTP) {
      failedAttempts.current++;
      entry.refuse(wrongCode(left));
      const reason = getInvalidOTPReason(sentBy);
      setRefusal({ message: left ? `${reason}\n\n${attemptsLeft(left)}` : reason });
    } else if (!error.isRefusal) entry.fail(error.message);
    else
      entry.refuse(code === EXPIRE_OTP ? texts.OTP_EXPIRED : error.message || texts.INVALID_OTP_YOU_ENTERED_WRONG_OTP);
    logAttemptAuthentication();
    incorrect_otp({ parameters: { ...parameters, failed_attempt_counts: failedAttempts.current } });
  };

  const { callSignUpVerifyOTP, loading } = useSignUpVerifyOTP({ onCompleted: acceptCode, onError: refuseCode });

  const verify = (otpCode: string) => {
    // An accepted code can't be used again. So if the code was accepted before, only create the store.
    if (isCodeAccepted()) return enrol();
    processing_sign_up({ parameters });
    click_button({ parameters: { 'Button Name': ButtonNames.VERIFY_OTP, ...parameters } });
    startedAt.current = getCurrentTime();
    return callSignUpVerifyOTP({ mobileNumber, otpCode, deviceIntelligence: storedDeviceIntelligence() });
  };
  const entry = useDigitEntry(codeLength, verify);

  const { sendCode, isSendingCode } = useSendCode({
    requestType: OTP_REQUEST_TYPE.signup,
    onSent: () => {
      forgetCode();
      setSentBy((before) => before && 'sms');
      entry.clear();
      setResent(resends.current > 0);
      Toast({ message: texts.REQUEST_OTP_SUCCESS, kind: 'good' });
    },
  });
  useEffect(() => {
    if (!deliveryChannel) sendCode(mobileNumber, 'sms');
  }, []);

  const resend = async () => {
    click_button({ parameters: { 'Button Name': ButtonNames.RESEND_OTP, ...parameters } });
    if (await warnIfOffline()) return;
    resends.current++;
    return sendCode(mobileNumber, 'sms');
  };

  return (
    <DigitScreen
      entry={entry}
      screenName={current_screen_name}
      title={verifyOtpTexts.title}
      subtitle={<SentCodeNote mobile={mobileNumber} isWhole deliveryChannel={sentBy} />}
      pending={
        (loading && texts.VERIFYING_OTP_PLEASE_WAIT) ||
        (isEnrolling && signUpTexts.SETTING_UP_STORE) ||
        (isSendingCode && texts.REQUESTING_OTP_PLEASE_WAIT) ||
        ''
      }
      submitLabel={isCodeAccepted() ? signUpTexts.OPEN_MY_STORE : texts.VERIFY}
      testID="sign-up-otp"
    >
      <ResendCode
        deliveryChannel={sentBy}
        onResend={resend}
        onUseOtherMethods={tryOtherMethods(ButtonNames.UseOtherMethod)}
        showTime={isResent}
        timerRunOutHandler={() => setResent(false)}
        testID="sign-up-otp-resend-btn"
      />
      <CodeRefusalDialog
        refusal={refusal}
        onTryAgain={() => {
          entry.clear();
          setRefusal(undefined);
        }}
        onUseOtherMethods={tryOtherMethods(ButtonNames.TryOtherMethods)}
        screenName={current_screen_name}
      />
    </DigitScreen>
  );
};

export default SelfSignUpVerifyOTP;
