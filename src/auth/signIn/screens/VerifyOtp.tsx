import { useRef, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { type CodeRefusal, CodeRefusalDialog } from '@/auth/components/CodeRefusalDialog';
import { codeAttempts } from '@/auth/components/codeAttempts';
import { DigitScreen } from '@/auth/components/DigitScreen';
import { ResendCode } from '@/auth/components/ResendCode';
import { SentCodeNote } from '@/auth/components/SentCodeNote';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import { type OTPFailure, useVerifyOTP } from '@/auth/requests/useVerifyOTP';
import { VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/rules/otpConstants';
import { generateInvalidOTPTrialsMessage, wrongCode } from '@/auth/rules/otpHelpers';
import { lastTenDigits, toSentNumber } from '@/auth/rules/sentNumber';
import { OTP_VERIFICATION_MESSAGES, verifyOtpTexts } from '@/auth/rules/verifyOtpTexts';
import { texts } from '@/auth/texts';
import { appSecurityUseCases } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { Toast } from '@/ui/overlays/Toast';

type Failure = OTPFailure & { title?: string };

const current_screen_name = screenNames.OTPVerificationActivity;
const codeLength = 6;
const { ATTEMPT_EXCEED, WRONG_OTP, EXPIRE_OTP } = VERIFY_OTP_GQL_ERROR_CODES;

/** Asks for the one-time code of a login. */
const VerifyOtp = ({ route, navigation }: ScreenProps<'VerifyOtp'>) => {
  const { mobile, deliveryChannel = '' } = route.params;
  const mobileNumber = `0${lastTenDigits(mobile)}`;
  const failedAttempts = useRef(0);
  const [refusal, setRefusal] = useState<CodeRefusal>();
  const [isResent, setResent] = useState(false);

  const logAttemptAuthentication = codeAttempts({
    useCase: appSecurityUseCases.Login,
    deliveryChannel,
    failedAttempts,
  });

  const tryOtherMethods = () => {
    setRefusal(undefined);
    click_button({ parameters: { 'Button Name': ButtonNames.TryOtherMethods, current_screen_name } });
    navigation.goBack();
  };

  const handleError = ({ title: reason = '', message, code, data, isRefusal }: Failure) => {
    const remaining = data?.remaining_verification_attempts as number | undefined;
    failedAttempts.current++;
    logAttemptAuthentication();
    const text = `${reason} ${message}`.trim();
    if (!code && !isRefusal) return entry.fail(text);
    entry.refuse(code === EXPIRE_OTP ? texts.OTP_EXPIRED : text);
    if (code === ATTEMPT_EXCEED) {
      entry.refuse(texts.MAX_ATTEMPTS_FOR_OTP_REACHED);
      setRefusal({ isLast: true });
    }
    if (code === WRONG_OTP) {
      entry.refuse(wrongCode(remaining));
      setRefusal({ message: generateInvalidOTPTrialsMessage(remaining, deliveryChannel).trim() });
    }
  };

  const { callVerifyOTP, loading } = useVerifyOTP(failedAttempts, handleError, () => logAttemptAuthentication(1));
  const entry = useDigitEntry(codeLength, (otpCode) => callVerifyOTP({ otpCode, mobileNumber }));

  const onErrorGenerateOTP = (error?: RequestFailure) => {
    if (!error) return;
    const { NETWORK_ERROR_TITLE, NETWORK_ERROR_MESSAGE } = OTP_VERIFICATION_MESSAGES;
    const { REQUEST_FAILED_TITLE, REQUEST_FAILED_MESSAGE } = OTP_VERIFICATION_MESSAGES;
    const failure =
      error.networkError && !error.isRefusal
        ? { title: NETWORK_ERROR_TITLE, message: NETWORK_ERROR_MESSAGE }
        : { title: REQUEST_FAILED_TITLE, message: error.message || REQUEST_FAILED_MESSAGE };
    handleError(failure);
    // This screen closes now, so a toast shows the error.
    Toast({ message: `${failure.title} ${failure.message}`, isShort: false });
    navigation.goBack();
  };
  const { callGenerateOTP, loading: isSending } = useGenerateOTP(
    undefined,
    () => {
      entry.clear();
      setResent(true);
      Toast({ message: texts.REQUEST_OTP_SUCCESS, kind: 'good' });
    },
    onErrorGenerateOTP,
  );

  const resend = () =>
    callGenerateOTP({ deliveryChannel: deliveryChannel || undefined, mobileNumber: toSentNumber(mobile) });

  return (
    <DigitScreen
      entry={entry}
      screenName={current_screen_name}
      title={verifyOtpTexts.title}
      subtitle={<SentCodeNote mobile={mobile} deliveryChannel={deliveryChannel} />}
      pending={(loading && texts.VERIFYING_OTP_PLEASE_WAIT) || (isSending && texts.REQUESTING_OTP_PLEASE_WAIT) || ''}
      submitLabel={texts.VERIFY}
      testID="verify-otp"
    >
      <ResendCode
        deliveryChannel={deliveryChannel}
        onResend={resend}
        onUseOtherMethods={tryOtherMethods}
        showTime={isResent}
        timerRunOutHandler={() => setResent(false)}
        testID="verify-otp-resend-btn"
      />
      <CodeRefusalDialog
        refusal={refusal}
        onTryAgain={() => {
          entry.clear();
          setRefusal(undefined);
        }}
        onUseOtherMethods={tryOtherMethods}
        hasOtherMethods={envConfig.IS_LOGIN_METHOD_ALLOWED}
        screenName={current_screen_name}
      />
    </DigitScreen>
  );
};

export default VerifyOtp;
