import { useRef, useState } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { selectAuthenticationMethod } from '@/analytics/events/signIn';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { AuthMethodList } from '@/auth/components/AuthMethodList';
import { AuthMethodLoader } from '@/auth/components/AuthMethodLoader';
import { ChannelPrompt } from '@/auth/components/ChannelPrompt';
import { useSendCode } from '@/auth/components/useSendCode';
import { useAuthMethods } from '@/auth/requests/useAuthMethods';
import type { SignUpRecord } from '@/auth/routes';
import { AUTHORIZATION_FLOW } from '@/auth/rules/authorizationFlow';
import { noLoginMethods } from '@/auth/rules/loginMethods';
import { type DeliveryChannel, OTP_DELIVERY_CONFIG, OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { getMappedLoginMethods } from '@/auth/rules/verificationOptionList';
import { LOGIN_METHODS_CONFIG } from '@/auth/rules/verificationOptionTables';
import { texts as authTexts } from '@/auth/texts';
import { appSecurityUseCases, popUpNames } from '@/contract/names/analyticsNames';
import type { StartTime } from '@/core/routes';
import { dispatch } from '@/core/state/store';
import { useNavigation } from '@/core/useNavigation';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { useTheme } from '@/ui/theme/themeContext';

import { navigateToSelfSignUpVerifyOTP } from './navigateToSelfSignUpVerifyOTP';

export const SelfSignUpSkeletonLoaders = () => <AuthMethodLoader totalItems={3} speed={1} />;

const useCase = appSecurityUseCases.SignUp;
const popUps = { viber: popUpNames.SEND_OTP_VIBER_POP_UP, call: popUpNames.SEND_OTP_CALL_POP_UP } as const;

interface SignUpMethodsProps {
  mobileNumber: string;
  record: SignUpRecord;
  /** The name of the screen in events. */
  current_screen_name: string;
  timeStartTTI?: StartTime;
}

/** Lets a new owner choose how to get the code that verifies the store's number. */
export const SignUpMethods = ({ mobileNumber, record, current_screen_name, timeStartTTI }: SignUpMethodsProps) => {
  const navigation = useNavigation();
  const appTheme = useTheme();
  const [prompted, setPrompted] = useState<DeliveryChannel>();
  const requestType = OTP_REQUEST_TYPE.signup;
  const loaded = useAuthMethods({ mobileNumber, requestType, use_case: useCase, current_screen_name });
  useViewComponentTTI({
    predicate: loaded.status === 'loaded',
    isDoneTTI: useRef(false),
    startTime: timeStartTTI,
    screenName: current_screen_name,
  });

  const { sendCode, isSendingCode } = useSendCode({
    requestType,
    onSent: (deliveryChannel) =>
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
    <>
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
      <LoadingModal
        show={isSendingCode}
        message={authTexts.REQUESTING_OTP_PLEASE_WAIT}
        onCloseModal={navigation.goBack}
      />
    </>
  );
};
