import { useState } from 'react';
import { selectAuthenticationMethod } from '@/analytics/events/signIn';
import { getCurrentTime } from '@/analytics/timing';
import { AuthFrame } from '@/auth/components/AuthFrame';
import { AuthMethodList } from '@/auth/components/AuthMethodList';
import { AuthMethodLoader } from '@/auth/components/AuthMethodLoader';
import { ChannelPrompt } from '@/auth/components/ChannelPrompt';
import { OtherAccountButton } from '@/auth/components/OtherAccountButton';
import { useAuthMethods } from '@/auth/requests/useAuthMethods';
import { AUTHORIZATION_FLOW } from '@/auth/rules/authorizationFlow';
import { noLoginMethods } from '@/auth/rules/loginMethods';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import type { DeliveryChannel } from '@/auth/rules/otpConstants';
import { lastTenDigits, toSentNumber } from '@/auth/rules/sentNumber';
import {
  availableAuthenticationMethods,
  getLoginOptions,
  unAvailableAuthenticationMethods,
} from '@/auth/rules/verificationOptionList';
import { LOGIN_METHODS_CONFIG } from '@/auth/rules/verificationOptionTables';
import { NewNumberButton } from '@/auth/signIn/components/NewNumberButton';
import { useSendLoginCode } from '@/auth/signIn/components/useSendLoginCode';
import { useQrLoginEligibility } from '@/auth/signIn/requests/useQrLogin';
import { signInTexts as texts } from '@/auth/signInTexts';
import { setUnauthorizedFlow } from '@/auth/state/signInMarks';
import { texts as authTexts } from '@/auth/texts';
import { appSecurityUseCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useAuthContext } from '@/core/session';
import { dispatch } from '@/core/state/store';
import { formatMobileNumber3Parts } from '@/core/values/mobileNumbers';
import { exitApp } from '@/platform/device/backButton';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.LoginMethod;
const useCase = appSecurityUseCases.Login;
const { VIA_MPIN, VIA_SMS_OTP, VIA_VIBER_OTP, VIA_VOICE_OTP } = LOGIN_METHODS_CONFIG;
const ways = { sms: VIA_SMS_OTP, viber: VIA_VIBER_OTP, call: VIA_VOICE_OTP } as const;

/** Lets the owner choose how to verify their number. */
const LoginMethod = ({ route, navigation }: ScreenProps<'LoginMethod'>) => {
  const mobile = lastTenDigits(route.params.mobile);
  const mobileNumber = toSentNumber(mobile) ?? '';
  const appTheme = useTheme();
  const [prompted, setPrompted] = useState<DeliveryChannel>();
  const { sendLoginCode, isSendingCode } = useSendLoginCode();

  const loaded = useAuthMethods({ mobileNumber, use_case: useCase, current_screen_name });
  const loginMethods = loaded.data ?? noLoginMethods;
  const isAllowQrLogin = useQrLoginEligibility(mobileNumber);

  const goOnWith = (authMethod: string) => {
    selectAuthenticationMethod({
      parameters: {
        authMethod,
        useCase,
        authenticationMethodsAvailable: availableAuthenticationMethods(loginMethods),
        authenticationMethodsNotAvailable: unAvailableAuthenticationMethods(loginMethods),
        current_screen_name,
      },
    });
    setUnauthorizedFlow({ dispatch, unauthorizedFlow: AUTHORIZATION_FLOW.LOGIN });
  };

  const sendCode = (channel: DeliveryChannel) => {
    goOnWith(ways[channel].CTA_LABEL);
    sendLoginCode(mobile, channel);
    setPrompted(undefined);
  };

  const onClickMPINLogin = () => {
    goOnWith(VIA_MPIN.CTA_LABEL);
    navigation.navigate('MPINStack', {
      screen: 'VerificationScreen',
      params: {
        mobile_number: mobile,
        source: MPIN_SOURCES.LOGIN,
        isNewDevice: route.params.isNewDevice,
        startTime: getCurrentTime(),
      },
    });
  };

  const { isTokenExpired } = useAuthContext();
  const whySentBack =
    (route.params.isPasswordNew && texts.LOG_IN_WITH_NEW_PASSWORD) || (isTokenExpired && texts.SESSION_HAS_ENDED);

  const options = getLoginOptions({
    authMethods: loginMethods,
    appTheme,
    onPressVerifyMPIN: onClickMPINLogin,
    onPressVerifyOTP: () => sendCode('sms'),
    onPressVerifyViberOTP: () => setPrompted('viber'),
    onVoiceOTPPress: () => setPrompted('call'),
  });

  return (
    <AuthFrame screenName={current_screen_name} showBackButton={navigation.canGoBack()}>
      <ZTPublicScreenHeader
        title={texts.HOW_TO_LOG_IN}
        subtitle={[whySentBack, formatMobileNumber3Parts(mobile)].filter(Boolean).join('\n')}
        customContainer={styles.header}
      />
      <AuthMethodList
        methods={options}
        loaded={loaded}
        loader={<AuthMethodLoader totalItems={4} />}
        screenName={current_screen_name}
      />
      {isAllowQrLogin && (
        <ZTTextActionButton
          textButtonHeader={texts.AGENT_WITH_YOU}
          textButton={texts.SCAN_AGENT_CODE}
          onPress={() => navigation.navigate('AgentQRCodeScanner', { mobileNumber })}
          testID="agent-qr-btn"
        />
      )}
      {isTokenExpired && (
        <>
          <NewNumberButton onEnter={(entered) => navigation.setParams({ mobile: entered })} />
          <OtherAccountButton testID="login-other-account-btn" />
        </>
      )}
      <ChannelPrompt channel={prompted} mobile={mobile} onConfirm={sendCode} onClose={() => setPrompted(undefined)} />
      <LoadingModal
        show={isSendingCode}
        message={authTexts.REQUESTING_OTP_PLEASE_WAIT}
        // For an owner whose sign-in has expired, this is the first screen, so the back button closes the app.
        onCloseModal={navigation.canGoBack() ? navigation.goBack : exitApp}
      />
    </AuthFrame>
  );
};

export default LoginMethod;

const styles = { header: { paddingBottom: 20 } };
