import { useEffect, useRef, useState } from 'react';
import { Text } from 'react-native';
import { fill_up_question_1, fill_up_signup_step } from '@/analytics/events/signIn';
import { popupButtonNames } from '@/analytics/popupButtonNames';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { AUTHORIZATION_FLOW } from '@/auth/rules/authorizationFlow';
import { LabelHeader } from '@/auth/signUp/components/LabelHeader';
import { navigateToSelfSignUpVerifyOTP } from '@/auth/signUp/components/navigateToSelfSignUpVerifyOTP';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { tellNotSaved, useUpdateSurveyByMobile } from '@/auth/signUp/requests/useUpdateSurveyByMobile';
import { signUpFormOptions } from '@/auth/signUp/rules/signUpFormOptions';
import { getContactNumberInRecord } from '@/auth/signUp/rules/survey';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';
import { toJSONStringify } from '@/core/values/json';
import { getRegisterObject } from '@/core/values/storeRegistration';
import { readNetworkState } from '@/platform/device/network';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.OthersStoreFormatQuestions;
const { question, description, options } = signUpFormOptions.otherStoreFormatQuestionsList;

/** Asks what a store sells. */
const OtherStoreFormatQuestions = ({ route, navigation }: ScreenProps<'OtherStoreFormatQuestions'>) => {
  const { record, ttiTimeStart } = route.params;
  const styles = useStyles();
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const [isSaving, setSaving] = useState(false);
  const saved = useRef({ record, startTime: 0 });

  useEffect(() => {
    callTTIEvent({
      componentName: ttiComponentNames.SIGN_UP_ACTIVITY.otherStoresQuestions,
      previousScreenName: screenNames.SignUpActivity,
      current_screen_name,
      startTime: ttiTimeStart,
    });
  }, []);

  const tellInFront = useTellInFront();
  const { callUpdateSurveyByMobile } = useUpdateSurveyByMobile({
    onCompleted: () => {
      setSaving(false);
      tellInFront(() =>
        navigateToSelfSignUpVerifyOTP({
          navigate: navigation.navigate,
          newRecord: saved.current.record,
          ttiTimeStart: saved.current.startTime,
          otherParams: {},
          dispatch,
          flow: AUTHORIZATION_FLOW.SIGN_UP,
        }),
      );
    },
    onError: (failure) => {
      setSaving(false);
      tellNotSaved(failure);
    },
  });

  const handleContinue = async () => {
    const parameters = { Store_category_id: record.store_category_id, current_screen_name };
    fill_up_signup_step({ parameters });
    fill_up_question_1({ parameters });
    const newRecord = { ...record, additional_information: toJSONStringify({ question, answer: ticked }) };
    saved.current = { record: newRecord, startTime: getCurrentTime() };
    if (!(await readNetworkState()).isConnected) return Toast({ message: texts.RESTORE_INTERNET_CONNECTION });
    setSaving(true);
    return callUpdateSurveyByMobile({
      formData: getRegisterObject(newRecord),
      mobile: getContactNumberInRecord(newRecord),
    });
  };

  const toggle = (value: string) =>
    setTicked(ticked.includes(value) ? ticked.filter((each) => each !== value) : [...ticked, value]);

  return (
    <SignUpFrame
      screenName={current_screen_name}
      headerTitle={appStrings.COMPLETE_YOUR_PROFILE}
      footer={
        <LargeButton
          label={popupButtonNames.Next}
          onPress={handleContinue}
          buttonStyles={!ticked.length && styles.unanswered}
          buttonTestID="products-sold-next-btn"
        />
      }
    >
      <LabelHeader title={texts.PRODUCTS_SOLD} customStyle={styles.section} />
      <Text style={styles.question}>{question}</Text>
      {description ? <Text style={styles.description}>{`(${description})`}</Text> : null}
      {options?.map(({ label, value }) => (
        <ZTCheckbox
          key={value}
          data={{ label, value: ticked.includes(value) }}
          useValueFromScreen
          onChecked={() => toggle(value)}
          ztCheckboxID={`products-sold-${value}`}
        />
      ))}
      <LoadingModal show={isSaving} onCloseModal={navigation.goBack} />
    </SignUpFrame>
  );
};

export default OtherStoreFormatQuestions;

const useStyles = createStyles((theme) => ({
  section: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  question: { ...Typography.semiBoldText, ...TextSize.lead, paddingTop: 8, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.text, paddingBottom: 12, color: theme.textMid },
  unanswered: { backgroundColor: theme.lightBGLow },
}));
