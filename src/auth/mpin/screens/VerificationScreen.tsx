import { useRef, useState } from 'react';
import { View } from 'react-native';
import { click_button, click_popup_button, close_popup } from '@/analytics/events/popups';
import { attempt_authentication, enter_mpin, finish_login } from '@/analytics/events/signIn';
import { getCurrentTime } from '@/analytics/timing';
import { accountSecurityTexts as securityTexts } from '@/auth/accountSecurityTexts';
import { DigitScreen } from '@/auth/components/DigitScreen';
import { OtherAccountButton } from '@/auth/components/OtherAccountButton';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import { ChangeMpinErrorModal } from '@/auth/mpin/components/ChangeMpinErrorModal';
import { MpinErrorModal } from '@/auth/mpin/components/MpinErrorModal';
import { useForgottenMpin } from '@/auth/mpin/components/useForgottenMpin';
import { useVerifyMPIN } from '@/auth/mpin/requests/useVerifyMPIN';
import { mpinQuestion } from '@/auth/mpin/rules/mpinQuestion';
import { type CheckedMPIN, verifyMPinByPhoneNumber } from '@/auth/requests/mpinRestRequests';
import { numberToProve } from '@/auth/requests/storeNumber';
import { useGetAuthorizationFlow } from '@/auth/requests/useGetAuthorizationFlow';
import { getAttemptsLeft, isAttemptsMessage, type MPINFailure } from '@/auth/rules/mpinFailure';
import { isEditMobileNumber, isMPINLogin, isMPINReset, isMPINVerification } from '@/auth/rules/mpinFlowHelpers';
import { VERIFICATION_SCREEN_DATA } from '@/auth/rules/mpinScreenTexts';
import { AUTHORIZATION_CHANNEL } from '@/auth/rules/otpConstants';
import { attemptsLeft } from '@/auth/rules/otpHelpers';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { addOwnerProof } from '@/auth/state/numberChangeProof';
import { isPhoneKnown, keepDeviceBlock, keepMpinProof, resetIsNewDeviceFlag } from '@/auth/state/phoneStanding';
import { texts } from '@/auth/texts';
import { appSecurityUseCases, popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { usePending } from '@/core/usePending';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { warnIfOffline } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.MPIN.VerificationScreen;
const popup_name = popUpNames.MPIN.MPINErrorModal;
const mpinLength = 4;

/**
 * Asks for the MPIN when the owner logs in, when this phone has to be verified, and before the owner changes the number
 * or the MPIN.
 */
const VerificationScreen = ({ route, navigation }: ScreenProps<'VerificationScreen'>) => {
  const { source, has_security_questions, message, startTime } = route.params;
  const number = route.params.mobile_number || String(keyValueStore.get(storageKeys.CONTACT_NO));
  const mobile = lastTenDigits(number);
  const isLogin = isMPINLogin(source);
  const isReset = isMPINReset(source);
  const isHeld = isMPINVerification(source);
  const isNewDevice = route.params.isNewDevice || !isPhoneKnown(mobile);

  const failedAttempts = useRef(0);
  const [dialog, setDialog] = useState<'wrong' | 'exceeded'>();
  const { pending, waitFor } = usePending();
  const forgotten = useForgottenMpin({ source, mobile, isNewDevice });
  const { flowEventParameter } = useGetAuthorizationFlow();

  const parameters = () => ({
    ...flowEventParameter,
    failed_attempt_counts: failedAttempts.current,
    current_screen_name,
  });
  const reportAttempt = (status: 0 | 1) =>
    attempt_authentication({
      parameters: {
        authMethod: AUTHORIZATION_CHANNEL.MPIN,
        status,
        failedAttemptCount: failedAttempts.current,
        useCase: isLogin ? appSecurityUseCases.Login : isReset ? appSecurityUseCases.ResetPassword : '',
        current_screen_name,
      },
    });

  const goOn = () => {
    enter_mpin({ parameters: { ...flowEventParameter, success: true, current_screen_name } });
    reportAttempt(1);
    if (isLogin) finish_login({ parameters: { current_screen_name } });
    if (isReset) navigation.replace('NominationScreen', { mobile: number, startTime: getCurrentTime(), source });
    if (isHeld) keepMpinProof();
  };

  const showBlock = () =>
    // If the owner is changing the phone number, don't offer a call to the old number. That phone may be lost.
    sessionOperations.learn({ isBlocked: true, blockedNumber: isEditMobileNumber(source) ? '' : mobile });
  const blockedUntilWords = (until = '') =>
    texts.PASSWORD_BLOCKED_UNTIL(formatDate(until, dateFormats.MMMDhmmA) || until);
  const inOwnWords = (reason: string) => {
    const left = getAttemptsLeft(reason);
    return left ? attemptsLeft(left) : reason;
  };

  const refuse = (failure: MPINFailure) => {
    const { message: reason = '', isDeviceBlocked = false, isLimitExceeded, blockedTime, blockedUntil } = failure;
    const shown = isLimitExceeded ? blockedUntilWords(blockedUntil) : inOwnWords(reason);
    failedAttempts.current++;
    if (isAttemptsMessage(reason)) entry.refuse(`${VERIFICATION_SCREEN_DATA.DEFAULT_ERROR} ${shown}`);
    else if (failure.isRefusal || isLimitExceeded) entry.refuse(shown);
    else entry.fail(shown);
    enter_mpin({ parameters: { ...parameters(), success: false } });
    reportAttempt(0);
    if (isDeviceBlocked) {
      keepDeviceBlock({ blocked: true, message: shown, blockedTime, blockedUntil });
      if (isReset) setDialog('exceeded');
      else showBlock();
    } else if (isLimitExceeded) setDialog('exceeded');
    else if (isAttemptsMessage(reason) && !isHeld) setDialog('wrong');
  };
  const { verifyMPIN, loading } = useVerifyMPIN({ mobileNumber: mobile, source, onCompleted: goOn, onFailed: refuse });

  /** For an owner who wants to change the phone number. Runs when the sign-up service has checked the MPIN. */
  const goOnByPhone = ({ is_verified, is_device_blocked, msg = '', blocked_time, blocked_until }: CheckedMPIN) => {
    enter_mpin({ parameters: { ...parameters(), success: Boolean(is_verified) } });
    keepDeviceBlock({
      blocked: is_device_blocked,
      message: msg,
      blockedTime: blocked_time,
      blockedUntil: blocked_until,
    });
    if (is_device_blocked) return showBlock();
    if (!is_verified) return entry.refuse(`${VERIFICATION_SCREEN_DATA.DEFAULT_ERROR}\n${inOwnWords(msg)}`.trim());
    resetIsNewDeviceFlag();
    addOwnerProof(mobile, 'mpin');
    if (has_security_questions) return navigation.navigate('SecurityQuestionsVerification', { mobile_number: mobile });
    const store_name = String(keyValueStore.get(storageKeys.STORE_NAME));
    navigation.navigate('ChangeNumberNewScreen', { mobile_number: mobile, store_name });
  };
  const failByPhone = () => {
    failedAttempts.current++;
    enter_mpin({ parameters: { ...parameters(), success: false } });
    navigation.navigate('ContactUs', { reason: securityTexts.MPIN_NOT_CHECKED, ttiTimeStart: getCurrentTime() });
  };
  const verifyByPhone = async (mpin: string) => {
    if (await warnIfOffline(false)) return;
    await verifyMPinByPhoneNumber({
      mpin,
      mobileNumber: mobile,
      onCompleted: ({ data, success, message: msg }) =>
        data || success === false
          ? goOnByPhone({ msg, ...data, is_verified: success !== false && data?.is_verified })
          : failByPhone(),
      onFailed: failByPhone,
    });
  };

  const submit = (mpin: string) =>
    waitFor(VERIFICATION_SCREEN_DATA.DEFAULT_LOADING, async () => {
      const buttonName = isReset ? ButtonNames.CONTINUE : ButtonNames.VERIFY;
      click_button({ parameters: { ...parameters(), 'Button Name': buttonName } });
      if (isEditMobileNumber(source)) return verifyByPhone(mpin);
      const latest = await numberToProve(number);
      if (latest === undefined) return entry.fail(texts.CHECK_NETWORK_CONNECTION);
      return verifyMPIN({ mpin, mobileNumber: latest ?? '' });
    });
  const entry = useDigitEntry(mpinLength, submit);

  const closeDialog = (buttonName: string) => {
    click_popup_button({ parameters: { ...parameters(), 'Button Name': buttonName, popup_name } });
    entry.clear();
    setDialog(undefined);
  };
  const tryAgain = () => {
    close_popup({ parameters: { ...flowEventParameter, popup_name, current_screen_name } });
    closeDialog(ButtonNames.DISMISS_POPUP);
  };
  const errorDialog = {
    isVisible: dialog !== undefined,
    isAttemptExceeded: dialog === 'exceeded',
    title:
      dialog === 'exceeded'
        ? VERIFICATION_SCREEN_DATA.MAX_ATTEMPTS_REACHED
        : VERIFICATION_SCREEN_DATA.INCORRECT_PASSWORD,
    messageText: entry.errorText.replace(VERIFICATION_SCREEN_DATA.DEFAULT_ERROR, '').trim(),
  };

  return (
    <DigitScreen
      {...mpinQuestion({ source, mobile, message })}
      isMpin
      entry={entry}
      pending={pending || (loading ? VERIFICATION_SCREEN_DATA.DEFAULT_LOADING : '')}
      submitLabel={texts.VERIFY}
      showBackButton={!isHeld}
      screenName={current_screen_name}
      metaDataParam={{ current_screen_category: screenNames.MPIN.CurrentScreenCategory }}
      testID="mpin"
    >
      <View style={{ height: 20 }} />
      <ZTTextActionButton
        textButtonHeader={null}
        textButton={VERIFICATION_SCREEN_DATA.forgotPassword}
        onPress={forgotten.askHow}
        testID="mpin-forgot-btn"
      />
      {isHeld && <OtherAccountButton testID="mpin-other-account-btn" />}
      {isReset ? (
        <ChangeMpinErrorModal
          {...errorDialog}
          onPressTryAgain={tryAgain}
          onPressResetPassword={() => {
            closeDialog(ButtonNames.RESET_PASSWORD_POPUP);
            navigation.navigate('PasswordResetFailed', { startTime, isLoginFlow: isLogin, mobile });
          }}
        />
      ) : (
        <MpinErrorModal
          {...errorDialog}
          screenName={current_screen_name}
          onDismiss={tryAgain}
          onPressTryOther={
            isLogin
              ? () => {
                  closeDialog(ButtonNames.TryOtherMethods);
                  navigation.navigate('LoginMethod', { mobile });
                }
              : undefined
          }
          onPressReset={() => {
            closeDialog(ButtonNames.RESET_PASSWORD_POPUP);
            forgotten.replaceMpin();
          }}
        />
      )}
      {forgotten.dialogs}
    </DigitScreen>
  );
};

export default VerificationScreen;
