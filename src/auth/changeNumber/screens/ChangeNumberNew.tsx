import { useState } from 'react';
import { click_button, showErrorPrompt } from '@/analytics/events/popups';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { EditMobileNumberInputView } from '@/auth/changeNumber/components/EditMobileNumberInputView';
import { useOwnerProof } from '@/auth/changeNumber/components/useOwnerProof';
import { useGenerateEditMobileOTP } from '@/auth/changeNumber/requests/useGenerateEditMobileOTP';
import { AuthFrame } from '@/auth/components/AuthFrame';
import { failureMessage, sendOtp } from '@/auth/requests/mpinRestRequests';
import { testIds } from '@/auth/testIds';
import { texts as authTexts } from '@/auth/texts';
import { MASKED_MOBILE_NUMBER_FORMAT } from '@/contract/mobileNumbers';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { EDIT_MOBILE_NUMBER_MESSAGES } from '@/core/appTexts/security';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { isValidMobileNumberPrefix, removeFormatForMobileNumber } from '@/core/values/mobileNumbers';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { centerToast, Toast } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.ChangeNumberNew;

/** Asks for the new number after the owner's identity was verified, and sends a code to that number. */
const ChangeNumberNew = ({ route, navigation }: ScreenProps<'ChangeNumberNew'>) => {
  const { mobile_number } = route.params;
  const hasProof = useOwnerProof(mobile_number);
  const [mobileInput, setMobileInput] = useState('');
  const [error, setError] = useState('');
  const { pending, waitFor } = usePending();
  const newNumber = removeFormatForMobileNumber(mobileInput);
  const isWhole = mobileInput.length === MASKED_MOBILE_NUMBER_FORMAT.length;

  const refuse = (promptName: string, message: string) => {
    showErrorPrompt({
      parameters: { 'Prompt Name': promptName, 'Field Name': 'New Mobile Number', current_screen_name },
    });
    setError(message);
  };
  const refuseTaken = () => refuse(popUpNames.NumberMatchErrorModal, EDIT_MOBILE_NUMBER_MESSAGES.NUMBER_MATCH_ERROR);

  const tellInFront = useTellInFront();
  const { generateOTP, isGeneratingOTP } = useGenerateEditMobileOTP(({ response }) => {
    if (!response) return;
    if (response.isExisting) return refuseTaken();
    if (!navigation.isFocused()) return;
    waitFor(texts.OTP_SENDING, () =>
      sendOtp({
        input_number: newNumber,
        onCompleted: () => {
          centerToast({ message: authTexts.REQUEST_OTP_SUCCESS, kind: 'good' });
          tellInFront(() =>
            navigation.navigate('ChangeNumberVerifyOtp', { mobile: newNumber, old_mobile_number: mobile_number }),
          );
        },
        onFailed: (failure) => Toast({ message: failureMessage(failure) }),
      }),
    );
  });

  const confirm = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.CONFIRM, current_screen_name } });
    if (!isWhole || !hasProof()) return;
    if (!isValidMobileNumberPrefix(`0${newNumber}`)) {
      return refuse(popUpNames.InvalidNumberInputModal, EDIT_MOBILE_NUMBER_MESSAGES.INVALID_NUMBER_ERROR);
    }
    if (newNumber === mobile_number) return refuseTaken();
    generateOTP({ mobileNumber: `0${newNumber}`, isOldNumber: false });
  };

  return (
    <AuthFrame
      screenName={current_screen_name}
      footer={
        <LargeButton
          label={appStrings.CONFIRM}
          onPress={confirm}
          isDisabled={!isWhole}
          isLoading={pending !== ''}
          buttonTestID={testIds.NEW_NUMBER_SCREEN.BUTTON}
        />
      }
    >
      <EditMobileNumberInputView
        oldNumber={mobile_number}
        mobileInput={mobileInput}
        onInputChange={(text) => {
          setMobileInput(text);
          setError('');
        }}
        onSubmit={confirm}
        error={error}
        verifying={isGeneratingOTP}
      />
    </AuthFrame>
  );
};

export default ChangeNumberNew;
