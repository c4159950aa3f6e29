import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { useCallBackRequest } from '@/auth/mpin/requests/useCallBackRequest';
import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import { MPIN_COMMON_MESSAGES, PASSWORD_RESET_MODAL_DATA } from '@/auth/rules/mpinScreenTexts';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { OTP_DELIVERY_CHANNEL, OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { isPhoneKnown } from '@/auth/state/phoneStanding';
import { texts } from '@/auth/texts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate, signedInContainer } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { dispatch } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { transaction } from '@/services/state/transactionSlice';
import { Toast } from '@/ui/overlays/Toast';
import { currentScreen } from './proofEvents';

const ownNumber = () => String(keyValueStore.get(storageKeys.CONTACT_NO));

/** Asks the owner to verify the payment again when the MPIN screens are closed. */
const askAgainAfterwards = () => {
  const container = signedInContainer();
  if (!container) return;
  const stop = container.addListener('state', () => {
    if (container.getRootState()?.routes.some(({ name }) => name === 'MPINStack')) return;
    stop();
    dispatch(transaction({ isAuthorizeTransaction: true }));
  });
};

/** Opens the MPIN screens. When they are closed, the app asks the owner to verify the payment again. */
const openMpinScreens = (first: RouteParams<'MPINStack'>) => {
  dispatch(transaction({ isAuthorizeTransaction: false }));
  navigate('MPINStack', first);
  askAgainAfterwards();
};

/**
 * Helps an owner who has forgotten the MPIN while paying. The app sends a code by text message. If the phone is new to
 * the account, the call centre calls instead, because a thief may be using the owner's SIM card.
 */
export const useForgotPassword = (onFailed: (reason?: string) => void) => {
  const { pending, waitFor } = usePending();
  const fail = ({ message, networkError, isRefusal, graphQLErrors: [first] }: RequestFailure) => {
    if (first?.data?.is_device_limit_exceeded) return onFailed(PASSWORD_RESET_MODAL_DATA.DEFAULT_ERROR);
    Toast({ message: networkError && !isRefusal ? texts.CHECK_NETWORK_CONNECTION : message });
    onFailed();
  };
  const { callGenerateOTP } = useGenerateOTP(
    undefined,
    () =>
      openMpinScreens({
        screen: 'PrivateVerifyOTPForMPIN',
        // Asking for the code has also loaded the number to which it was sent.
        params: { mobile: ownNumber(), source: MPIN_SOURCES.RISK_AUTH },
      }),
    fail,
  );
  const askForCall = useCallBackRequest({
    onCompleted: () => openMpinScreens({ screen: 'FileTicket', params: { startTime: getCurrentTime() } }),
    onFailed: fail,
  });

  const replaceMpin = () => {
    click_button({ parameters: { button_name: ButtonNames.FORGOT_PASSWORD, ...currentScreen() } });
    if (!isPhoneKnown(ownNumber())) {
      return waitFor(MPIN_COMMON_MESSAGES.RESET_REQUEST_LOADING, () => askForCall(false));
    }
    return waitFor(texts.REQUESTING_OTP_PLEASE_WAIT, () =>
      callGenerateOTP({
        deliveryChannel: OTP_DELIVERY_CHANNEL.sms,
        mobileNumber: ownNumber(),
        requestType: OTP_REQUEST_TYPE.PASSWORD_RESET,
      }),
    );
  };

  return { replaceMpin, pending };
};
