import { useEffect, useRef, useState } from 'react';
import { view_popup } from '@/analytics/events/popups';
import { selectAuthenticationMethod, view_authentication_method } from '@/analytics/events/signIn';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { codeRequestVariables, useTransactionGenerateOTP } from '@/auth/requests/transactionVerification';
import { useGetAuthMethods } from '@/auth/requests/useGetAuthMethods';
import { isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import {
  availableAuthenticationMethods,
  getAuthMethodsCommaSeparated,
  unAvailableAuthenticationMethods,
} from '@/auth/rules/verificationOptionList';
import type { DeliveryChannel } from '@/auth/tables/otpConstants';
import { VERIFICATION_OPTIONS } from '@/auth/tables/verificationOptionTables';
import { texts } from '@/auth/texts';
import { BottomSheets } from '@/contract/analyticsNames';
import { ButtonNames } from '@/contract/buttonNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { useAuthContext } from '@/core/session';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/components/bottomSheetHelpers';
import { Toast } from '@/ui/components/Toast';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { currentScreen, currentUseCase } from './proofEvents';
import { useForgotPassword } from './useForgotPassword';
import { useNextStep } from './useNextStep';
import { VerificationOptions } from './VerificationOptions';
import { VerifyMPIN } from './VerifyMPIN';
import { VerifyOTP } from './VerifyOTP';

interface Options {
  /** The owner is proved. */
  onTransactionAuthorized: () => void;
  /** The owner has left without a proof, or could not be asked for one. */
  onClosed?: () => void;
  /** One of MPIN_SOURCES when a password is to be set; a payment has none. */
  source?: string;
}

const authMethods = {
  sms: ButtonNames.OTP_VIA_TEXT,
  viber: ButtonNames.OTP_VIA_VIBER,
  call: VERIFICATION_OPTIONS.OTP_VIA_VOICE_CALL,
} as const;

/** The time in which a sheet slides away. */
const closing = 400;

/** The sheets on which owners prove who they are: the choice of a way, then the code or the 4-digit password. */
export const useAuthenticationBottomSheets = ({ onTransactionAuthorized, onClosed, source }: Options) => {
  const optionsSheet = useRef<BottomSheet>(null);
  const otpSheet = useRef<BottomSheet>(null);
  const mpinSheet = useRef<BottomSheet>(null);
  /** What the owner waits for between two sheets. */
  const [pending, setPending] = useState('');
  const [errorModalMsg, setErrorModalMsg] = useState('');
  const [deliveryChannel, setDeliveryChannel] = useState<DeliveryChannel>('sms');
  const next = useNextStep();
  const isForMpin = isMPINSetup(source) || isMPINReset(source);

  const open = (sheet: typeof optionsSheet, pause: number) =>
    next.take(() => {
      setPending('');
      showBottomSheetByRef(sheet);
    }, pause);

  const closeSheets = () => {
    for (const sheet of [optionsSheet, otpSheet, mpinSheet]) closeBottomSheetByRef(sheet);
  };

  const leave = () => {
    setPending('');
    closeSheets();
    next.take(() => onClosed?.(), closing);
  };

  const waitFor = async (message: string, work: () => Promise<unknown>) => {
    setPending(message);
    await work();
    // No answer leads on when the sign-in is lost: the owner is asked to sign in.
    if (!next.isPlanned()) leave();
  };

  const { getAuthMethods, loginMethods } = useGetAuthMethods({
    isFromAuthBtmSheet: true,
    onCompleted: (methods) => {
      const { current_screen_name: current_screenName } = currentScreen();
      view_popup({ parameters: { popup_name: BottomSheets.VerificationOptions, current_screenName } });
      view_authentication_method({
        parameters: {
          authentication_method: getAuthMethodsCommaSeparated(methods).join(','),
          use_case: currentUseCase(source),
          current_screenName,
        },
      });
      open(optionsSheet, isForMpin ? 300 : 400);
    },
    onFailed: leave,
  });

  const showVerificationOptionsBottomSheet = (pause = 0) =>
    next.take(() => {
      closeSheets();
      waitFor(appStrings.LOADING_MESSAGE, getAuthMethods);
    }, pause);

  const reportChoice = (authMethod: string) =>
    selectAuthenticationMethod({
      parameters: {
        authMethod,
        useCase: currentUseCase(source),
        authenticationMethodsAvailable: availableAuthenticationMethods(loginMethods),
        authenticationMethodsNotAvailable: unAvailableAuthenticationMethods(loginMethods),
        ...currentScreen(),
      },
    });

  const { generateOTP } = useTransactionGenerateOTP({
    onCompleted: () => open(otpSheet, 600),
    onFailed: (message) => {
      Toast({ message: message || 'OTP request failed', isShort: false });
      showVerificationOptionsBottomSheet();
    },
  });

  const sendCodeBy = (channel: DeliveryChannel) => () => {
    view_popup({ parameters: { popup_name: BottomSheets.VerifyOtp, ...currentScreen() } });
    reportChoice(authMethods[channel]);
    setDeliveryChannel(channel);
    closeBottomSheetByRef(optionsSheet);
    waitFor(texts.REQUESTING_OTP_PLEASE_WAIT, () =>
      getShieldDeviceIntelligence({
        onShieldDataReceived: () =>
          generateOTP({ variables: { ...codeRequestVariables(source), deliveryChannel: channel } }),
        onShieldDataFailed: showVerificationOptionsBottomSheet,
      }),
    );
  };

  const onPressVerifyMPIN = () => {
    const { current_screen_name: current_screenName } = currentScreen();
    view_popup({ parameters: { popup_name: BottomSheets.VerifyMpin, current_screenName } });
    reportChoice(ButtonNames.MPIN);
    closeBottomSheetByRef(optionsSheet);
    showBottomSheetByRef(mpinSheet, 1000);
  };

  const { sendResetCode, isSendingResetCode } = useForgotPassword((reason = '') => {
    setErrorModalMsg(reason);
    showVerificationOptionsBottomSheet();
  });
  const onPressForgotPassword = () => {
    closeSheets();
    sendResetCode();
  };

  const onCompleted = () =>
    next.take(() => {
      closeSheets();
      onTransactionAuthorized();
    });

  const { isTokenExpired } = useAuthContext();
  const wasTokenExpired = useRef(isTokenExpired);
  useEffect(() => {
    // The screen on which owners sign in again must not lie under a sheet.
    if (wasTokenExpired.current !== isTokenExpired) leave();
    wasTokenExpired.current = isTokenExpired;
  }, [isTokenExpired]);

  const proof = { source, onCompleted, showVerificationOptionsBottomSheet };
  const backToOptions = (from: typeof optionsSheet) => () => {
    closeBottomSheetByRef(from);
    open(optionsSheet, 0);
  };

  const renderBottomSheets = () => (
    <>
      <LoadingModal show={pending !== '' || isSendingResetCode} message={pending || texts.REQUESTING_OTP_PLEASE_WAIT} />
      <VerificationOptions
        sheetRef={optionsSheet}
        authMethods={loginMethods}
        source={source}
        onPressVerifyOTP={sendCodeBy('sms')}
        onPressVerifyViberOTP={sendCodeBy('viber')}
        onVoiceOTPPress={sendCodeBy('call')}
        onPressVerifyMPIN={onPressVerifyMPIN}
        onPressForgotPassword={onPressForgotPassword}
        onPressGoHome={() => {
          leave();
          navigate('App');
        }}
        onClose={leave}
        errorModalMsg={errorModalMsg}
        setErrorModalMsg={setErrorModalMsg}
      />
      <VerifyOTP
        {...proof}
        sheetRef={otpSheet}
        deliveryChannel={deliveryChannel}
        onPressBackButton={isForMpin ? backToOptions(otpSheet) : () => showVerificationOptionsBottomSheet()}
      />
      <VerifyMPIN
        {...proof}
        sheetRef={mpinSheet}
        onPressBackButton={backToOptions(mpinSheet)}
        onPressForgotPassword={onPressForgotPassword}
      />
    </>
  );

  return { showVerificationOptionsBottomSheet: () => showVerificationOptionsBottomSheet(), renderBottomSheets };
};
