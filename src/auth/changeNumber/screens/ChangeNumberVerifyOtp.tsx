import { useRef, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { useOwnerProof } from '@/auth/changeNumber/components/useOwnerProof';
import { useGenerateEditMobileOTP } from '@/auth/changeNumber/requests/useGenerateEditMobileOTP';
import { DigitScreen } from '@/auth/components/DigitScreen';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import {
  failureMessage,
  type NumberChangeFailure,
  sendOtp,
  verifyOTPforChangeNumber,
} from '@/auth/requests/mpinRestRequests';
import { privateVerifyOtpTexts } from '@/auth/rules/mpinScreenTexts';
import { VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/rules/otpConstants';
import { endNumberChange } from '@/auth/state/numberChangeProof';
import { testIds } from '@/auth/testIds';
import { texts as authTexts } from '@/auth/texts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { usePending } from '@/core/usePending';
import { removeSpaces } from '@/core/values/mobileNumbers';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';

const current_screen_name = screenNames.ChangeNumberVerifyOTP;
const { CODE, RESEND_BUTTON } = testIds.NEW_NUMBER_SCREEN;
const codeLength = 6;

/** The message for a refused code, by the service's error code. */
const refusals: Readonly<Record<string, string>> = {
  [VERIFY_OTP_GQL_ERROR_CODES.WRONG_OTP]: authTexts.INVALID_OTP_YOU_ENTERED_WRONG_OTP,
  [VERIFY_OTP_GQL_ERROR_CODES.EXPIRE_OTP]: authTexts.OTP_EXPIRED,
  [VERIFY_OTP_GQL_ERROR_CODES.ATTEMPT_EXCEED]: authTexts.MAX_ATTEMPTS_FOR_OTP_REACHED,
};

/** Takes the code that was sent to the new number. If the code is right, the account moves to that number. */
const ChangeNumberVerifyOtp = ({ route, navigation }: ScreenProps<'ChangeNumberVerifyOtp'>) => {
  const { mobile, old_mobile_number } = route.params;
  const newNumber = removeSpaces(mobile);
  const hasProof = useOwnerProof(old_mobile_number);
  const [isResendLocked, setResendLocked] = useState(true);
  const { pending, waitFor } = usePending();

  // True if a request has failed without a clear answer. The number may then be changed already. So before the next
  // try, the app asks whether the old number still has an account.
  const isInDoubt = useRef(false);
  const isChanged = useRef(false);
  const { generateOTP: checkOldNumber } = useGenerateEditMobileOTP(({ response }) => {
    isChanged.current = response?.isExisting === false;
  });

  const finish = () => {
    endNumberChange();
    navigation.navigate('ChangeNumberSuccess');
  };
  const fail = (failure: NumberChangeFailure) => {
    isInDoubt.current ||= !failure.isRefusal;
    const refusal = refusals[String(failure.code)];
    if (refusal || failure.isRefusal) entry.refuse(refusal ?? failureMessage(failure));
    else entry.fail(failureMessage(failure));
  };

  const entry = useDigitEntry(codeLength, (code) =>
    waitFor(authTexts.VERIFYING_OTP_PLEASE_WAIT, async () => {
      if (!hasProof()) return;
      if (isInDoubt.current) await checkOldNumber({ mobileNumber: `0${old_mobile_number}`, isOldNumber: true });
      if (isChanged.current) return finish();
      await verifyOTPforChangeNumber({
        code,
        contact_no: newNumber,
        old_mobile_number,
        onCompleted: ({ success }) => {
          if (success !== true) return fail({ error: { message: texts.NUMBER_NOT_CHANGED } });
          finish();
        },
        onFailed: (failure) => fail({ message: texts.NUMBER_NOT_CHANGED, ...failure }),
      });
    }),
  );

  const resend = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.RESEND_OTP, current_screen_name } });
    waitFor(authTexts.REQUESTING_OTP_PLEASE_WAIT, () =>
      sendOtp({
        input_number: newNumber,
        onCompleted: () => {
          entry.clear();
          setResendLocked(true);
        },
        onFailed: fail,
      }),
    );
  };

  return (
    <DigitScreen
      entry={entry}
      screenName={current_screen_name}
      title={privateVerifyOtpTexts.title}
      subtitle={privateVerifyOtpTexts.subTitle(newNumber)}
      pending={pending}
      submitLabel={appStrings.CONTINUE}
      testID={CODE}
    >
      <ZTTextActionButton
        onPress={resend}
        showTime={isResendLocked}
        timerRunOutHandler={() => setResendLocked(false)}
        testID={RESEND_BUTTON}
      />
    </DigitScreen>
  );
};

export default ChangeNumberVerifyOtp;
