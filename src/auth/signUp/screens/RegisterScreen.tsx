import { useRef, useState } from 'react';
import { click_button, view_popup } from '@/analytics/events/popups';
import { complete_signup_step } from '@/analytics/events/signIn';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { NegativeFlowBottomSheet } from '@/auth/components/NegativeFlowBottomSheet';
import type { SignUpRecord } from '@/auth/routes';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { RegisterForm } from '@/auth/signUp/components/RegisterForm';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { SignupNextButton } from '@/auth/signUp/components/SignupNextButton';
import { useUpsertSurveyByMobile } from '@/auth/signUp/requests/useUpsertSurveyByMobile';
import { registerInputFields, signUpNegativeBottomSheet } from '@/auth/signUp/rules/registerScreenTexts';
import { type RegisterValues, toContactNumber, toSignUpRecord } from '@/auth/signUp/rules/signUpRecord';
import type { SurveyRecord } from '@/auth/signUp/rules/survey';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { useSignUpDraft } from '@/auth/state/signUpDraft';
import { testIds } from '@/auth/testIds';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { useAuthContext } from '@/core/session';
import {
  formatMobileNumber,
  isValidMobileNumberPrefix,
  maskMobileNumberWithZeroPrefix,
} from '@/core/values/mobileNumbers';
import { isFirstApp } from '@/education/rules/isFirstApp';
import { dismissKeyboard } from '@/platform/device/keyboard';
import { stepCountProgress } from '@/profile/rules/profileUpgradeConstants';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

const current_screen_name = screenNames.SignUpFlow.SignUpActivity;
const { SIGN_UP_SCREEN, FORM, CONTINUE_BUTTON, ACCOUNT_EXISTS_SHEET } = testIds.SIGN_UP;

/** The first step of a sign-up. It asks for the owner's name, and for the number and name of the store. */
const RegisterScreen = ({ route, navigation }: ScreenProps<'RegisterScreen'>) => {
  const { ttiTimeStart, mobileNumber } = route.params;
  const [inputValues, changeInput] = useSignUpDraft<RegisterValues>('registration', (kept) => ({
    ...kept,
    ...(mobileNumber && { MobileNumber: formatMobileNumber(lastTenDigits(mobileNumber), '999 999 9999') }),
  }));
  const [formatError, setFormatError] = useState('');
  const accountExistsSheet = useRef<BottomSheet>(null);
  const { firstApp } = useAuthContext();
  const popUpName = isFirstApp(firstApp) ? popUpNames.AccountAlreadyExistsRedirect : popUpNames.NUMBER_LINKED_EXISTING;
  const contactNumber = toContactNumber(inputValues.MobileNumber);
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    startTime: ttiTimeStart,
    screenName: current_screen_name,
  });

  const tellInFront = useTellInFront();
  const goOn = ({ form_data }: SurveyRecord<SignUpRecord>) =>
    tellInFront(() => {
      complete_signup_step({ parameters: { use_case: 'personal_information', current_screen_name } });
      const record = { ...toSignUpRecord(inputValues, contactNumber), ...form_data };
      navigation.navigate('StoreFormatDisplay', { record, mobileNumber: contactNumber });
    });

  const { callUpsertSurveyByMobile, isSurveyUpserting } = useUpsertSurveyByMobile({
    onCompletedInsertSurvey: goOn,
    onCompletedUpdatingSurvey: goOn,
    onErrorAccountAlreadyExists: () => {
      dismissKeyboard();
      showBottomSheetByRef(accountExistsSheet);
      view_popup({ parameters: { popup_name: popUpName, current_screen_name } });
    },
  });

  const onContinue = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.CONTINUE, current_screen_name } });
    const isRight = isValidMobileNumberPrefix(contactNumber);
    setFormatError(isRight ? '' : maskMobileNumberWithZeroPrefix(contactNumber));
    if (!isRight) return;
    callUpsertSurveyByMobile({ mobileNumber: contactNumber, record: toSignUpRecord(inputValues, contactNumber) });
  };

  return (
    <SignUpFrame
      step={stepCountProgress.step1}
      screenName={current_screen_name}
      testID={SIGN_UP_SCREEN}
      footer={
        <SignupNextButton
          title={appStrings.CONTINUE}
          onPress={onContinue}
          enableNextButton={registerInputFields.every(({ key }) => inputValues[key as keyof RegisterValues]?.trim())}
          isLoading={isSurveyUpserting}
          buttonTestID={CONTINUE_BUTTON}
        />
      }
    >
      <SignUpHeader title={texts.CREATE_YOUR_ACCOUNT} description={texts.WELCOME_ILAGAY_ANG_IYONG_MGA_DETALYE} />
      <RegisterForm
        inputFields={registerInputFields}
        inputValues={{ ...inputValues }}
        onInputChange={(text, key) => {
          changeInput({ [key]: text });
          setFormatError('');
        }}
        formatError={formatError}
        isLoading={isSurveyUpserting}
        testID={FORM}
      />
      <NegativeFlowBottomSheet
        {...signUpNegativeBottomSheet(firstApp)}
        bottomSheetRef={accountExistsSheet}
        onBtnPress={() => {
          closeBottomSheetByRef(accountExistsSheet);
          navigation.navigate('LoginMethod', { mobile: lastTenDigits(contactNumber), startTime: getCurrentTime() });
        }}
        onCancel={() => closeBottomSheetByRef(accountExistsSheet)}
        popUpName={popUpName}
        popUpButton={ButtonNames.LOGIN_INTO}
        screenName={current_screen_name}
        testID={ACCOUNT_EXISTS_SHEET}
      />
    </SignUpFrame>
  );
};

export default RegisterScreen;
