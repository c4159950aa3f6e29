import { useRef, useState } from 'react';
import { click_button, view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { InputView } from '@/auth/changeNumber/components/InputView';
import { type NumberCheck, useGenerateEditMobileOTP } from '@/auth/changeNumber/requests/useGenerateEditMobileOTP';
import { AuthFrame } from '@/auth/components/AuthFrame';
import { NoAccountSheet } from '@/auth/components/NoAccountSheet';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { beginNumberChange } from '@/auth/state/numberChangeProof';
import { testIds } from '@/auth/testIds';
import { MASKED_MOBILE_NUMBER_FORMAT } from '@/contract/mobileNumbers';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { removeFormatForMobileNumber } from '@/core/values/mobileNumbers';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

const current_screen_name = screenNames.SignUpFlow.ChangePasswordActivity;
const { RECOVERY_ACCOUNT, BUTTON, NO_ACCOUNT_SHEET } = testIds.RECOVERY_ACCOUNT_SCREEN;

/** The first screen of the number change, for owners who no longer have the number of their account. */
const ChangeNumber = ({ navigation }: ScreenProps<'ChangeNumber'>) => {
  const [mobileInput, setMobileInput] = useState('');
  const noAccountSheet = useRef<BottomSheet>(null);
  const mobile_number = removeFormatForMobileNumber(mobileInput);
  const isWhole = mobileInput.length === MASKED_MOBILE_NUMBER_FORMAT.length;

  const goOn = ({ isExisting, isEditable, hasMpin, hasSecurityQuestions }: NumberCheck) => {
    if (!isExisting) {
      view_popup({ parameters: { popup_name: popUpNames.NoAccount, current_screen_name } });
      return showBottomSheetByRef(noAccountSheet);
    }
    if (!isEditable || !(hasMpin || hasSecurityQuestions)) {
      return navigation.navigate('ContactUs', { reason: texts.CHANGE_NEEDS_A_CALL, ttiTimeStart: getCurrentTime() });
    }
    beginNumberChange(mobile_number, [
      ...(hasMpin ? (['mpin'] as const) : []),
      ...(hasSecurityQuestions ? (['answers'] as const) : []),
    ]);
    if (!hasMpin) return navigation.navigate('SecurityQuestionsVerification', { mobile_number });
    navigation.navigate('MPINStack', {
      screen: 'VerificationScreen',
      params: {
        mobile_number,
        source: MPIN_SOURCES.EDIT_MOBILE_NUMBER,
        has_security_questions: hasSecurityQuestions,
        startTime: getCurrentTime(),
      },
    });
  };
  const tellInFront = useTellInFront();
  const { generateOTP, isGeneratingOTP } = useGenerateEditMobileOTP(
    ({ response }) => response && tellInFront(() => goOn(response)),
  );

  const checkNumber = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.CHANGE_MOBILE_NUMBER, current_screen_name } });
    if (!isWhole) return;
    generateOTP({ mobileNumber: `0${mobile_number}`, isOldNumber: true });
  };

  return (
    <AuthFrame
      screenName={current_screen_name}
      testID={RECOVERY_ACCOUNT}
      footer={
        <LargeButton label={appStrings.CONTINUE} onPress={checkNumber} isDisabled={!isWhole} buttonTestID={BUTTON} />
      }
    >
      <InputView
        mobileInput={mobileInput}
        onInputChange={setMobileInput}
        onSubmit={checkNumber}
        verifying={isGeneratingOTP}
        screenName={current_screen_name}
      />
      <NoAccountSheet
        sheetRef={noAccountSheet}
        onCreateAccount={() =>
          navigation.replace('SelfSignUp', { mobileNumber: mobileInput, ttiTimeStart: getCurrentTime() })
        }
        screenName={current_screen_name}
        testID={NO_ACCOUNT_SHEET}
      />
    </AuthFrame>
  );
};

export default ChangeNumber;
