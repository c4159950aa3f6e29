import { useEffect, useRef, useState } from 'react';
import { totalSteps } from '@/account/rules/profileUpgradeConstants';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { selectAuthenticationMethod, view_authentication_method } from '@/analytics/events/signIn';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { AuthMethodList } from '@/auth/components/AuthMethodList';
import { ChannelPrompt } from '@/auth/components/ChannelPrompt';
import { useSendCode } from '@/auth/components/useSendCode';
import { useAuthMethods } from '@/auth/requests/useAuthMethods';
import { AUTHORIZATION_FLOW } from '@/auth/rules/authorizationFlow';
import { noLoginMethods } from '@/auth/rules/loginMethods';
import { type DeliveryChannel, OTP_DELIVERY_CONFIG, OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { getAuthMethodsCommaSeparated, getMappedLoginMethods } from '@/auth/rules/verificationOptionList';
import { LOGIN_METHODS_CONFIG } from '@/auth/rules/verificationOptionTables';
import { navigateToSelfSignUpVerifyOTP } from '@/auth/signUp/components/navigateToSelfSignUpVerifyOTP';
import { SelfSignUpSkeletonLoaders } from '@/auth/signUp/components/SelfSignUpSkeletonLoaders';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { texts as authTexts } from '@/auth/texts';
import { appSecurityUseCases, popUpNames } from '@/contract/analyticsNames';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { formatMobileNumber3Parts } from '@/core/mobileNumbers';
import { dispatch } from '@/core/store';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.SelfSignupMethodsActivity;
const useCase = appSecurityUseCases.SignUp;
const popUps = { viber: popUpNames.SEND_OTP_VIBER_POP_UP, call: popUpNames.SEND_OTP_CALL_POP_UP } as const;

/** Asks how the code should come that proves the number of a new store. */
const SelfSignupMethodsScreen = ({ route, navigation }: ScreenProps<'SelfSignupMethodsScreen'>) => {
  const { mobileNumber, record, timeStartTTI } = route.params;
  const appTheme = useTheme();
  const [prompted, setPrompted] = useState<DeliveryChannel>();
  const loaded = useAuthMethods(mobileNumber, OTP_REQUEST_TYPE.signup);
  useEffect(() => {
    if (!loaded.data) return;
    view_authentication_method({
      parameters: {
        authentication_method: getAuthMethodsCommaSeparated(loaded.data).join(','),
        use_case: useCase,
        current_screen_name,
      },
    });
  }, [loaded.data]);
  useViewComponentTTI({
    predicate: loaded.status === 'loaded',
    isDoneTTI: useRef(false),
    startTime: timeStartTTI,
    screenName: current_screen_name,
  });

  const { sendCode, isSendingCode } = useSendCode({
    requestType: OTP_REQUEST_TYPE.signup,
    onSent: ({ deliveryChannel }) =>
      navigateToSelfSignUpVerifyOTP({
        navigate: navigation.navigate,
        newRecord: record,
        ttiTimeStart: getCurrentTime(),
        otherParams: { mobileNumber, deliveryChannel },
        dispatch,
        flow: AUTHORIZATION_FLOW.SIGN_UP,
      }),
  });

  const askForCode = (channel: DeliveryChannel, buttonName: string) => {
    if (channel !== 'sms') {
      const parameters = { button_name: buttonName, popup_name: popUps[channel], current_screen_name };
      click_popup_button({ parameters });
    }
    selectAuthenticationMethod({ parameters: { authMethod: buttonName, useCase, current_screen_name } });
    setPrompted(undefined);
    sendCode(mobileNumber, channel);
  };

  const prompt = (channel: keyof typeof popUps) => () => {
    setPrompted(channel);
    view_popup({ parameters: { popup_name: popUps[channel], current_screen_name } });
  };

  const number = lastTenDigits(mobileNumber);
  return (
    <SignUpFrame step={totalSteps - 1} screenName={current_screen_name}>
      <SignUpHeader
        title={texts.PROVE_YOUR_NUMBER}
        description={texts.WE_SEND_A_CODE_TO(formatMobileNumber3Parts(number) ?? mobileNumber)}
      />
      <AuthMethodList
        methods={getMappedLoginMethods({
          onSMSOTPPress: () => askForCode('sms', LOGIN_METHODS_CONFIG.VIA_SMS_OTP.CTA_LABEL),
          onViberOTPPress: prompt('viber'),
          onVoiceOTPPress: prompt('call'),
          loginMethods: loaded.data ?? noLoginMethods,
          appTheme,
        })}
        loaded={loaded}
        loader={<SelfSignUpSkeletonLoaders />}
        screenName={current_screen_name}
      />
      <ChannelPrompt
        channel={prompted}
        mobile={number}
        onConfirm={(channel) => askForCode(channel, OTP_DELIVERY_CONFIG[channel].promptModalConfig?.PRIMARY_CTA ?? '')}
        onClose={() => setPrompted(undefined)}
      />
      <LoadingModal show={isSendingCode} message={authTexts.REQUESTING_OTP_PLEASE_WAIT} />
    </SignUpFrame>
  );
};

export default SelfSignupMethodsScreen;
