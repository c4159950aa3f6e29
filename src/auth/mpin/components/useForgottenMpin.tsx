import { useRef, useState } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { accountSecurityTexts as securityTexts } from '@/auth/accountSecurityTexts';
import { useCallBackRequest } from '@/auth/mpin/requests/useCallBackRequest';
import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import { isEditMobileNumber, isMPINLogin } from '@/auth/rules/mpinFlowHelpers';
import { MPIN_COMMON_MESSAGES, PASSWORD_RESET_MODAL_DATA } from '@/auth/rules/mpinScreenTexts';
import { OTP_DELIVERY_CHANNEL, OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { lastTenDigits, toSentNumber } from '@/auth/rules/sentNumber';
import { awaitMpinReset } from '@/auth/state/phoneStanding';
import { texts } from '@/auth/texts';
import { screenNames } from '@/contract/names/screenNames';
import { useTellInFront } from '@/core/screenFocus';
import { gateNow } from '@/core/session';
import { useNavigation } from '@/core/useNavigation';
import { usePending } from '@/core/usePending';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { centerToast } from '@/ui/overlays/Toast';
import { explainCodeBlock } from './explainCodeBlock';
import { ForgotPasswordModal } from './ForgotPasswordModal';
import { ResetFailureModal } from './ResetFailureModal';

interface ForgottenMpin {
  /** One of MPIN_SOURCES. */
  source: string;
  /** Ten digits. */
  mobile: string;
  isNewDevice?: boolean;
}

const screenName = screenNames.MPIN.VerificationScreen;

/** Helps an owner who has forgotten the MPIN, with a code by text message or with a call. */
export const useForgottenMpin = ({ source, mobile, isNewDevice }: ForgottenMpin) => {
  const navigation = useNavigation();
  const isLogin = isMPINLogin(source);
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const [isAsked, setAsked] = useState(false);
  const [refusal, setRefusal] = useState('');
  const requestedAt = useRef(0);

  const onFailed = ({ isRefusal, message, graphQLErrors: [first] }: RequestFailure) => {
    if (!first) centerToast({ message: isRefusal ? message : texts.CHECK_NETWORK_CONNECTION });
    else if (first.data?.is_device_limit_exceeded && !isLogin) setRefusal(PASSWORD_RESET_MODAL_DATA.DEFAULT_ERROR);
    else centerToast({ message: first.message || 'Unable to Login' });
  };

  const { callGenerateOTP } = useGenerateOTP(
    undefined,
    ({ mobileNumber }) => {
      const sentTo = `0${lastTenDigits(mobileNumber ?? '')}`;
      tellInFront(() => navigation.navigate('PrivateVerifyOTPForMPIN', { mobile: sentTo, source }));
    },
    async (failure) => {
      const usedUp = failure.graphQLErrors.length > 0 && (await explainCodeBlock(mobile));
      if (usedUp) setRefusal(usedUp);
      else onFailed(failure);
    },
  );
  const sendCode = () =>
    waitFor(MPIN_COMMON_MESSAGES.GENERATE_OTP_MESSAGE, () =>
      callGenerateOTP({
        deliveryChannel: OTP_DELIVERY_CHANNEL.sms,
        mobileNumber: toSentNumber(mobile),
        requestType: OTP_REQUEST_TYPE.PASSWORD_RESET,
      }),
    );

  const requestReset = useCallBackRequest({
    onCompleted: ({ data }) => {
      // Don't call `awaitMpinReset` if the owner is already in the app. Otherwise, the next start would ask for the
      // MPIN that the owner has forgotten.
      if (gateNow() === 'open') {
        return tellInFront(() => navigation.replace('FileTicket', { startTime: requestedAt.current }));
      }
      awaitMpinReset();
      const { message, lastReset } = data ?? {};
      tellInFront(() =>
        navigation.navigate('ForgotPassword', { message, isForReset: lastReset, startTime: requestedAt.current }),
      );
    },
    onFailed,
  });
  const askForReset = () => {
    requestedAt.current = getCurrentTime();
    return waitFor(MPIN_COMMON_MESSAGES.RESET_REQUEST_LOADING, () => requestReset(isLogin, toSentNumber(mobile) ?? ''));
  };

  /** Sends a code. On a phone that is new to the account, it asks the call centre to call the owner instead. */
  const replaceMpin = () => (isNewDevice ? askForReset() : sendCode());

  const askHow = () => {
    if (!isEditMobileNumber(source)) return setAsked(true);
    // An owner who changes the number may have lost the old one. So open the contact screen instead of sending a code.
    navigation.navigate('ContactUs', { reason: securityTexts.MPIN_FORGOTTEN, ttiTimeStart: getCurrentTime() });
  };

  const dialogs = (
    <>
      <ForgotPasswordModal
        isVisible={isAsked}
        isNewDevice={isNewDevice}
        onPositivePress={() => {
          setAsked(false);
          replaceMpin();
        }}
        onNegativePress={() => setAsked(false)}
        screenName={screenName}
      />
      <ResetFailureModal
        isVisible={refusal !== ''}
        message={refusal}
        onPositivePress={() => {
          setRefusal('');
          if (isLogin) navigation.navigate('LoginMethod', { mobile });
        }}
        onNegativePress={() => {
          setRefusal('');
          askForReset();
        }}
        onClose={() => setRefusal('')}
        screenName={screenName}
      />
      <LoadingModal show={pending !== ''} message={pending} />
    </>
  );

  return { askHow, replaceMpin, dialogs };
};
