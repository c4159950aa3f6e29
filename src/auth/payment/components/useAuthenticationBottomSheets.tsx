import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { codeRequestVariables, useTransactionGenerateOTP } from '@/auth/payment/requests/transactionVerification';
import { useGetAuthMethods } from '@/auth/payment/requests/useGetAuthMethods';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import type { DeliveryChannel } from '@/auth/rules/otpConstants';
import { texts } from '@/auth/texts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { useAuthContext } from '@/core/session';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { reportCodeChosen, reportMethods, reportMpinChosen } from './proofEvents';
import { useForgotPassword } from './useForgotPassword';
import { useNextStep } from './useNextStep';
import { VerificationOptions } from './VerificationOptions';
import { VerifyMPIN } from './VerifyMPIN';
import { VerifyOTP } from './VerifyOTP';

interface Options {
  /** Runs when the owner's identity is verified. */
  onTransactionAuthorized: () => void;
  /** Runs if the owner leaves before the verification is complete, or if the app could not start it. */
  onClosed?: () => void;
  /** One of MPIN_SOURCES if the owner is setting an MPIN. A payment has no source. */
  source?: string;
}

/** The names under which events report how a code is sent. */
const codeMethods = {
  sms: ButtonNames.OTP_VIA_TEXT,
  viber: ButtonNames.OTP_VIA_VIBER,
  call: ButtonNames.OTP_VIA_VOICE_CALL,
} as const;

/** How long a sheet takes to slide away, in milliseconds. */
const closing = 400;

/**
 * The sheets on which owners verify their identity. They first choose a method, and then enter a code or the 4-digit
 * password.
 */
export const useAuthenticationBottomSheets = ({ onTransactionAuthorized, onClosed, source }: Options) => {
  const optionsSheet = useRef<BottomSheet>(null);
  const otpSheet = useRef<BottomSheet>(null);
  const mpinSheet = useRef<BottomSheet>(null);
  /** The message that the owner sees while waiting between two sheets. */
  const [pending, setPending] = useState('');
  const [errorModalMsg, setErrorModalMsg] = useState('');
  const [deliveryChannel, setDeliveryChannel] = useState<DeliveryChannel>('sms');
  const next = useNextStep();
  const isForMpin = isMPINSetup(source) || isMPINReset(source);

  /** The owner can still press a sheet while it slides away, but only the first choice counts. */
  const canChoose = useRef(false);
  const choose = (way: () => void) => () => {
    if (!canChoose.current) return;
    canChoose.current = false;
    way();
  };

  /** True after the owner has left the sheets. If an answer comes later, it opens no sheet. */
  const isLeft = useRef(false);

  const open = (sheet: typeof optionsSheet, pause: number) =>
    !isLeft.current &&
    next.take(() => {
      canChoose.current = sheet === optionsSheet;
      setPending('');
      showBottomSheetByRef(sheet);
    }, pause);

  const closeSheets = () => {
    for (const sheet of [optionsSheet, otpSheet, mpinSheet]) sheet.current?.close();
  };

  const leave = () => {
    isLeft.current = true;
    setPending('');
    closeSheets();
    next.take(() => onClosed?.(), closing);
  };

  const waitFor = async (message: string, work: () => Promise<unknown>) => {
    setPending(message);
    await work();
    // If no next step is planned, the sign-in has expired. Close the sheets, so that the owner can sign in again.
    if (!isLeft.current && !next.isPlanned()) leave();
  };

  const { getAuthMethods, loginMethods } = useGetAuthMethods({
    onCompleted: (methods) => {
      reportMethods(methods, source);
      open(optionsSheet, isForMpin ? 300 : 400);
    },
    onFailed: leave,
  });

  const showVerificationOptionsBottomSheet = (pause = 0) =>
    next.take(() => {
      isLeft.current = false;
      closeSheets();
      waitFor(appStrings.LOADING_MESSAGE, getAuthMethods);
    }, pause);

  const { generateOTP } = useTransactionGenerateOTP({
    onCompleted: () => open(otpSheet, 600),
    onFailed: (message) => {
      Toast({ message: message || 'OTP request failed', isShort: false });
      showVerificationOptionsBottomSheet();
    },
  });

  const sendCodeBy = (channel: DeliveryChannel) => {
    reportCodeChosen({ authMethod: codeMethods[channel], methods: loginMethods, source });
    setDeliveryChannel(channel);
    optionsSheet.current?.close();
    waitFor(texts.REQUESTING_OTP_PLEASE_WAIT, () =>
      getShieldDeviceIntelligence({
        onShieldDataReceived: () =>
          generateOTP({ variables: { ...codeRequestVariables(source), deliveryChannel: channel } }),
        onShieldDataFailed: showVerificationOptionsBottomSheet,
      }),
    );
  };

  const onPressVerifyMPIN = () => {
    reportMpinChosen({ authMethod: ButtonNames.MPIN, methods: loginMethods, source });
    optionsSheet.current?.close();
    open(mpinSheet, Platform.OS === 'ios' ? 1000 : 0);
  };

  const forgotten = useForgotPassword((reason = '') => {
    setErrorModalMsg(reason);
    showVerificationOptionsBottomSheet();
  });
  const onPressForgotPassword = () => {
    closeSheets();
    forgotten.replaceMpin();
  };

  const onCompleted = () =>
    next.take(() => {
      closeSheets();
      onTransactionAuthorized();
    });

  const { isTokenExpired } = useAuthContext();
  const wasTokenExpired = useRef(isTokenExpired);
  useEffect(() => {
    // Close the sheets when the sign-in expires, because they would cover the screen for signing in again.
    if (wasTokenExpired.current !== isTokenExpired) leave();
    wasTokenExpired.current = isTokenExpired;
  }, [isTokenExpired]);

  const proof = { source, onCompleted, showVerificationOptionsBottomSheet };
  const backToOptions = (from: typeof optionsSheet) => () => {
    from.current?.close();
    open(optionsSheet, 0);
  };

  const renderBottomSheets = () => (
    <>
      <LoadingModal
        show={pending !== '' || forgotten.pending !== ''}
        message={pending || forgotten.pending}
        onCloseModal={pending ? leave : undefined}
      />
      <VerificationOptions
        sheetRef={optionsSheet}
        authMethods={loginMethods}
        source={source}
        onPressVerifyOTP={choose(() => sendCodeBy('sms'))}
        onPressVerifyViberOTP={choose(() => sendCodeBy('viber'))}
        onVoiceOTPPress={choose(() => sendCodeBy('call'))}
        onPressVerifyMPIN={choose(onPressVerifyMPIN)}
        onPressForgotPassword={choose(onPressForgotPassword)}
        onPressGoHome={choose(() => {
          leave();
          navigate('App');
        })}
        onClose={choose(leave)}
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
