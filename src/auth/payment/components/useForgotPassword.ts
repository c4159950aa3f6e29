import { click_button } from '@/analytics/events/popups';
import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import { PASSWORD_RESET_MODAL_DATA } from '@/auth/rules/mpinScreenTexts';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { OTP_DELIVERY_CHANNEL, OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { texts } from '@/auth/texts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate, signedInContainer } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { transaction } from '@/services/state/transactionSlice';
import { Toast } from '@/ui/overlays/Toast';
import { currentScreen } from './proofEvents';

const ownNumber = () => String(keyValueStore.get(storageKeys.CONTACT_NO));

/** However the owner leaves the screens of the new MPIN, the payment asks again. */
const askAgainAfterwards = () => {
  const container = signedInContainer();
  if (!container) return;
  const stop = container.addListener('state', () => {
    if (container.getRootState()?.routes.some(({ name }) => name === 'MPINStack')) return;
    stop();
    dispatch(transaction({ isAuthorizeTransaction: true }));
  });
};

/**
 * Sends a code to an owner who has forgotten the MPIN, and opens the screens on which a new one is set. The payment
 * waits meanwhile.
 */
export const useForgotPassword = (onFailed: (reason?: string) => void) => {
  const { callGenerateOTP, loading } = useGenerateOTP(
    undefined,
    () => {
      dispatch(transaction({ isAuthorizeTransaction: false }));
      navigate('MPINStack', {
        screen: 'PrivateVerifyOTPForMPIN',
        params: { mobile: ownNumber(), source: MPIN_SOURCES.RISK_AUTH },
      });
      askAgainAfterwards();
    },
    ({ message, networkError, graphQLErrors: [first] }) => {
      if (first?.data?.is_device_limit_exceeded) return onFailed(PASSWORD_RESET_MODAL_DATA.DEFAULT_ERROR);
      Toast({ message: networkError ? texts.CHECK_NETWORK_CONNECTION : message });
      onFailed();
    },
  );

  const sendResetCode = () => {
    click_button({ parameters: { button_name: ButtonNames.FORGOT_PASSWORD, ...currentScreen() } });
    callGenerateOTP({
      deliveryChannel: OTP_DELIVERY_CHANNEL.sms,
      mobileNumber: ownNumber(),
      requestType: OTP_REQUEST_TYPE.PASSWORD_RESET,
    });
  };

  return { sendResetCode, isSendingResetCode: loading };
};
