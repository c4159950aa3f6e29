import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { DigitScreen } from '@/auth/components/DigitScreen';
import { Strong } from '@/auth/components/Strong';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import { explainCodeBlock } from '@/auth/mpin/components/explainCodeBlock';
import { leaveMpinScreens } from '@/auth/mpin/components/leaveMpinScreens';
import { ResetFailureModal } from '@/auth/mpin/components/ResetFailureModal';
import { useAskForCall } from '@/auth/mpin/components/useAskForCall';
import { mpinTexts } from '@/auth/mpinTexts';
import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import { type OTPFailure, useVerifyOTP, type VerifiedOTP } from '@/auth/requests/useVerifyOTP';
import { isMPINLogin, isRiskAuth } from '@/auth/rules/mpinFlowHelpers';
import {
  mpinOtpScreenTexts,
  PASSWORD_RESET_MODAL_DATA,
  PRIVATE_OTP_MPIN_SCREEN_DATA,
} from '@/auth/rules/mpinScreenTexts';
import { OTP_REQUEST_TYPE, VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/rules/otpConstants';
import { wrongCode } from '@/auth/rules/otpHelpers';
import { lastTenDigits, toSentNumber } from '@/auth/rules/sentNumber';
import { dropMpinResetTokens, keepMpinResetTokens } from '@/auth/state/mpinResetTokens';
import { texts } from '@/auth/texts';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { centerToast } from '@/ui/overlays/Toast';

const { ATTEMPT_EXCEED, WRONG_OTP, EXPIRE_OTP } = VERIFY_OTP_GQL_ERROR_CODES;
const current_screen_name = screenNames.OTPVerificationActivity;
const requestType = OTP_REQUEST_TYPE.PASSWORD_RESET;
const codeLength = 6;

/** Asks for the code that lets an owner replace a forgotten MPIN. */
const PrivateVerifyOTPForMPIN = ({ route, navigation }: ScreenProps<'PrivateVerifyOTPForMPIN'>) => {
  const { mobile, source } = route.params;
  const isLogin = isMPINLogin(source);
  const failedAttempts = useRef(0);
  const [isResent, setResent] = useState(false);
  const [isResendLocked, setResendLocked] = useState(false);
  const [resetFailure, setResetFailure] = useState('');
  const { askForCall, pending } = useAskForCall();

  const onCompletedVerifyOTP = ({ response }: VerifiedOTP) => {
    // Only a signed-out owner needs the tokens for the reset. A signed-in owner is already identified by the session.
    if (isLogin) keepMpinResetTokens(response);
    else dropMpinResetTokens();
    centerToast({ message: PRIVATE_OTP_MPIN_SCREEN_DATA.VERIFICATION_SUCCESSFUL, isShort: false, kind: 'good' });
    navigation.replace('NominationScreen', { mobile, startTime: getCurrentTime(), source });
  };

  const onFailedVerifyOTP = ({ title = '', message, code, data, isRefusal }: OTPFailure & { title?: string }) => {
    failedAttempts.current++;
    const reason = `${title} ${message}`.trim();
    if (!code && !isRefusal) return entry.fail(reason);
    if (code === ATTEMPT_EXCEED) {
      explainCodeBlock(mobile).then((reason) => setResetFailure(reason || PASSWORD_RESET_MODAL_DATA.DEFAULT_ERROR));
    }
    if (code === WRONG_OTP) entry.refuse(wrongCode(Number(data?.remaining_verification_attempts)));
    else entry.refuse(code === EXPIRE_OTP ? PRIVATE_OTP_MPIN_SCREEN_DATA.OTP_EXPIRED : reason);
  };

  const { callVerifyOTP, loading } = useVerifyOTP(failedAttempts, onFailedVerifyOTP, onCompletedVerifyOTP, true);
  const entry = useDigitEntry(codeLength, (otpCode) => callVerifyOTP({ otpCode, mobileNumber: mobile, requestType }));

  const onFailed = ({ networkError, isRefusal, message, graphQLErrors: [first] }: RequestFailure) => {
    if (networkError) centerToast({ message: isRefusal ? message : texts.CHECK_NETWORK_CONNECTION });
    else if (first?.data?.is_device_limit_exceeded) setResetFailure(PASSWORD_RESET_MODAL_DATA.DEFAULT_ERROR);
    else if (first) entry.fail(first.message || 'Unable to Login');
  };
  const { callGenerateOTP, loading: isSending } = useGenerateOTP(
    undefined,
    ({ mobileNumber }) => {
      // The owner may have changed the number since the first code.
      navigation.setParams({ mobile: `0${lastTenDigits(mobileNumber ?? '')}` });
      entry.clear();
      setResent(true);
      setResendLocked(true);
      centerToast({ message: texts.REQUEST_OTP_SUCCESS, kind: 'good' });
    },
    onFailed,
  );

  const onNavigateToLoginScreen = () => {
    setResetFailure('');
    if (isLogin) navigation.navigate('LoginMethod', { mobile: mobile.slice(1) });
    else if (isRiskAuth(source)) leaveMpinScreens(navigation);
  };
  const onResetPassword = () => {
    setResetFailure('');
    askForCall(isLogin, mobile);
  };

  /** Shown after a new code was sent. It shows how the code was sent, and how long it is valid. */
  const renderSubheader = () => (
    <Text>
      {mpinTexts.NEW_CODE_BY}
      <Strong>{` ${texts.TEXT}. `}</Strong>
      {mpinOtpScreenTexts.subTitle2}
    </Text>
  );

  return (
    <DigitScreen
      entry={entry}
      title={mpinOtpScreenTexts.verifyOtpTitle}
      subtitle={isResent ? renderSubheader() : mpinOtpScreenTexts.subTitle(mobile)}
      pending={
        (loading && PRIVATE_OTP_MPIN_SCREEN_DATA.VERIFY_OTP_MESSAGE) ||
        (isSending && PRIVATE_OTP_MPIN_SCREEN_DATA.GENERATE_OTP_MESSAGE) ||
        ''
      }
      submitLabel={mpinOtpScreenTexts.verify}
      screenName={current_screen_name}
      metaDataParam={{ current_screen_category: screenNames.MPIN.CurrentScreenCategory }}
      testID="reset-code"
    >
      <ZTTextActionButton
        textButtonHeader={mpinOtpScreenTexts.textButtonHeader}
        textButton={mpinOtpScreenTexts.textButton}
        onPress={() => callGenerateOTP({ mobileNumber: toSentNumber(mobile), requestType })}
        showTime={isResendLocked}
        timerRunOutHandler={() => setResendLocked(false)}
        testID="reset-code-resend-btn"
      />
      <ResetFailureModal
        isVisible={resetFailure !== ''}
        message={resetFailure}
        onPositivePress={onNavigateToLoginScreen}
        onNegativePress={onResetPassword}
        onClose={() => setResetFailure('')}
        screenName={current_screen_name}
      />
      <LoadingModal show={pending !== ''} message={pending} />
    </DigitScreen>
  );
};

export default PrivateVerifyOTPForMPIN;
