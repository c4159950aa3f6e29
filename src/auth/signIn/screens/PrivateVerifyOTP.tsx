import { useEffect, useRef, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { codeAttempts } from '@/auth/components/codeAttempts';
import { DigitScreen } from '@/auth/components/DigitScreen';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import { useGetAuthorizationFlow } from '@/auth/requests/useGetAuthorizationFlow';
import { privateVerifyOtpTexts } from '@/auth/rules/mpinScreenTexts';
import { OTP_DELIVERY_CHANNEL, OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { wrongCode } from '@/auth/rules/otpHelpers';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { usePrivateGenerateOTP } from '@/auth/signIn/requests/usePrivateGenerateOTP';
import { usePrivateVerifyOTP } from '@/auth/signIn/requests/usePrivateVerifyOTP';
import { texts } from '@/auth/texts';
import { appSecurityUseCases } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { prepend0ToContact } from '@/core/values/mobileNumbers';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';

const current_screen_name = screenNames.OTPVerificationActivity;
const codeLength = 6;

/** True if the service's message means that the code was wrong. */
const isWrongCode = (reason: string) => /^(incorrect|invalid) otp$/i.test(reason);

/** Asks a signed-in owner to verify the mobile number again, with a code by text message. */
const PrivateVerifyOTP = ({ route, navigation }: ScreenProps<'PrivateVerifyOTP'>) => {
  const mobile = lastTenDigits(route.params.mobile || String(keyValueStore.get(storageKeys.CONTACT_NO)));
  const failedAttempts = useRef(0);
  const [isResendLocked, setResendLocked] = useState(false);
  const { flowEventParameter } = useGetAuthorizationFlow();

  const logAttemptAuthentication = codeAttempts({ useCase: appSecurityUseCases.SignUp, failedAttempts });

  const { callPrivateVerifyOTP, privateVerifyOTPLoading } = usePrivateVerifyOTP(
    (reason) => entry.refuse(isWrongCode(reason) ? wrongCode() : reason),
    () => {
      failedAttempts.current++;
      logAttemptAuthentication();
    },
    () => {
      logAttemptAuthentication(1);
      navigation.goBack();
    },
  );
  const entry = useDigitEntry(codeLength, (otpCode) => callPrivateVerifyOTP({ otpCode, mobileNumber: `0${mobile}` }));

  const { callPrivateGenerateOTP, privateGenerateOTPLoading } = usePrivateGenerateOTP(setResendLocked);
  const requestCode = () => {
    failedAttempts.current = 0;
    entry.clear();
    return callPrivateGenerateOTP({
      deliveryChannel: OTP_DELIVERY_CHANNEL.sms,
      mobileNumber: prepend0ToContact(mobile),
      requestType: OTP_REQUEST_TYPE.login,
    });
  };
  const handleRequestNewOTP = () => {
    requestCode();
    click_button({ parameters: { ...flowEventParameter, 'Button Name': ButtonNames.RESEND_OTP, current_screen_name } });
  };

  useEffect(() => void requestCode(), []);

  const { header, label } = privateVerifyOtpTexts.resendButton;
  return (
    <DigitScreen
      entry={entry}
      title={privateVerifyOtpTexts.title}
      subtitle={privateVerifyOtpTexts.subTitle(`0${mobile}`)}
      pending={
        (privateVerifyOTPLoading && texts.VERIFYING_OTP_PLEASE_WAIT) ||
        (privateGenerateOTPLoading && texts.REQUESTING_OTP_PLEASE_WAIT) ||
        ''
      }
      submitLabel={texts.VERIFY}
      screenName={current_screen_name}
      testID="private-otp"
    >
      <ZTTextActionButton
        textButtonHeader={header}
        textButton={label}
        onPress={handleRequestNewOTP}
        showTime={isResendLocked}
        timerRunOutHandler={() => setResendLocked(false)}
        testID="private-otp-resend-btn"
      />
    </DigitScreen>
  );
};

export default PrivateVerifyOTP;
