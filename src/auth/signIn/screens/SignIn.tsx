import { useRef, useState } from 'react';
import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { AuthFrame } from '@/auth/components/AuthFrame';
import { NoAccountSheet } from '@/auth/components/NoAccountSheet';
import { useHasSpareHeight } from '@/auth/components/useHasSpareHeight';
import { lastTenDigits, toSentNumber } from '@/auth/rules/sentNumber';
import { signInHeaderTexts } from '@/auth/rules/signInTables';
import { InputView } from '@/auth/signIn/components/InputView';
import { UserNameInputView } from '@/auth/signIn/components/UserNameInputView';
import { useSendLoginCode } from '@/auth/signIn/components/useSendLoginCode';
import { useTermsGate } from '@/auth/signIn/components/useTermsGate';
import { useVerifyMobileNumber } from '@/auth/signIn/requests/useVerifyMobileNumber';
import { useVerifyUserLogin } from '@/auth/signIn/requests/useVerifyUserLogin';
import { signInTexts as texts } from '@/auth/signInTexts';
import { testIds } from '@/auth/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { TermsDataPrivacyModal } from '@/education/components/TermsDataPrivacyModal';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { WordMark } from '@/ui/components/WordMark';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';

const screenName = screenNames.SignUpFlow.LoginActivity;
const { LOGIN_SCREEN_PAGE, TXT_INPUT, BUTTON, RECOVER_ACC_BUTTON } = testIds.LOGIN_SCREEN;

/**
 * Asks which account to sign in to. The owner enters its mobile number or, in some editions, a user name and a
 * password.
 */
const SignIn = ({ navigation }: ScreenProps<'SignIn'>) => {
  const isRoomy = useHasSpareHeight();
  const [mobileInput, setMobileInput] = useState('');
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [hasUserName, setHasUserName] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [error, setError] = useState('');
  const noAccountSheet = useRef<BottomSheet>(null);
  const { termsSheet, handleIsTermsPrivacyChecked } = useTermsGate();
  const stopLoading = () => setLoading(false);
  const { sendLoginCode, isSendingCode } = useSendLoginCode(stopLoading);
  const { callVerifyUserLogin } = useVerifyUserLogin((reason) => {
    stopLoading();
    setError(reason);
  });
  const tenDigits = lastTenDigits(mobileInput);

  const login = () => {
    if (!envConfig.IS_LOGIN_METHOD_ALLOWED) return sendLoginCode(tenDigits, 'sms');
    stopLoading();
    navigation.navigate('LoginMethod', {
      mobile: tenDigits,
      startTime: getCurrentTime(),
    });
  };

  const refuse = ({ graphQLErrors: [first], message }: RequestFailure) => {
    stopLoading();
    const { httpStatusCode, login_blocked_time, login_blocked_until } = (first?.data ?? {}) as Record<string, string>;
    switch (Number(httpStatusCode)) {
      case envConfig.HTTP_STATUS_CODE_FORBIDDEN:
        return navigation.navigate('LoginBlocked', { login_blocked_time, login_blocked_until });
      case envConfig.HTTP_STATUS_CODE_INCOMPLETE_SIGNUP:
      case envConfig.HTTP_STATUS_CODE_UNAUTHORIZED:
        return showBottomSheetByRef(noAccountSheet);
      case envConfig.HTTP_STATUS_CODE_BAD_REQUEST:
        return navigation.navigate('DeviceHasExistingAccount');
      default:
        Toast({ message: message || envConfig.DEFAULT_ERROR_MESSAGE, isShort: false });
    }
  };
  const tellInFront = useTellInFront();
  const { verifyMobileNumber } = useVerifyMobileNumber({
    onCompleted: () => tellInFront(login),
    onFailed: (failure) => tellInFront(() => refuse(failure)),
  });

  const onLoginUserNameButtonPress = () => {
    if (isLoading) return;
    click_button({ parameters: { 'Button Name': ButtonNames.LOGIN, current_screen_name: screenName } });
    const missing = hasUserName
      ? !(username && password) && texts.FILL_IN_BOTH
      : tenDigits.length < 10 && texts.TEN_DIGITS_PLEASE;
    setError(missing || '');
    if (missing) return;
    setLoading(true);
    if (hasUserName) callVerifyUserLogin({ username, password });
    else verifyMobileNumber({ mobile: toSentNumber(tenDigits) ?? '' });
  };

  const submit = () => handleIsTermsPrivacyChecked(onLoginUserNameButtonPress);

  const edit = (set: (text: string) => void) => (text: string) => {
    if (isLoading) return;
    set(text);
    setError('');
  };
  const switchTo = (isByUserName: boolean) => () => {
    setHasUserName(isByUserName);
    setError('');
  };

  return (
    <AuthFrame
      screenName={screenName}
      footer={<LargeButton label={texts.LOG_IN} onPress={submit} isLoading={isLoading} buttonTestID={BUTTON} />}
    >
      {/* The owner can't press anything here while the service checks the number or password. */}
      <View style={{ pointerEvents: isLoading ? 'none' : 'auto' }}>
        <View style={{ paddingBottom: isRoomy ? 16 : 8 }}>
          <WordMark size={32} />
        </View>
        <ZTPublicScreenHeader
          title={signInHeaderTexts.TITLE}
          subtitle={signInHeaderTexts.SUBTITLE}
          customContainer={{ paddingBottom: isRoomy ? 20 : 12 }}
          testID={LOGIN_SCREEN_PAGE}
        />
        {hasUserName ? (
          <UserNameInputView
            username={username}
            password={password}
            onInputUsernameChange={edit(setUsername)}
            onInputPasswordChange={edit(setPassword)}
            error={error}
            textInputID={TXT_INPUT}
            onSubmit={submit}
            onPressLoginViaOTP={switchTo(false)}
          />
        ) : (
          <InputView
            loadingMigration={isSendingCode}
            mobileInput={mobileInput}
            onInputChange={edit(setMobileInput)}
            error={error}
            textInputID={TXT_INPUT}
            dontRememberButtonTestID={RECOVER_ACC_BUTTON}
            handleIsTermsPrivacyChecked={handleIsTermsPrivacyChecked}
            onSubmit={submit}
            onPressLoginViaUserName={switchTo(true)}
          />
        )}
      </View>
      <NoAccountSheet
        sheetRef={noAccountSheet}
        onCreateAccount={() =>
          navigation.navigate('SelfSignUp', { mobileNumber: tenDigits, ttiTimeStart: getCurrentTime() })
        }
        screenName={screenName}
        testID="no-account-sheet"
      />
      <TermsDataPrivacyModal screenName={screenName} bottomSheetRef={termsSheet} />
    </AuthFrame>
  );
};

export default SignIn;
