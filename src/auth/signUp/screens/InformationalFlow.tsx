import { useCallback, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import type { Answer } from '@/auth/signUp/components/answer';
import { CustomInput } from '@/auth/signUp/components/CustomInput';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { useUpdateSurveyByMobile } from '@/auth/signUp/requests/useUpdateSurveyByMobile';
import { type Answers, answersByQuestion, hasAnswer } from '@/auth/signUp/rules/formatAnswers';
import { getContactNumberInRecord } from '@/auth/signUp/rules/survey';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { toJSONStringify } from '@/core/values/json';
import { getRegisterObject } from '@/core/values/storeRegistration';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast, warnIfOffline } from '@/ui/overlays/Toast';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.SignUpFlow.InformationalFlowActivity;

/** Asks questions about a type of business that the app doesn't serve yet. */
const InformationalFlow = ({ route, navigation }: ScreenProps<'InformationalFlow'>) => {
  const { item, record, ttiTimeStart } = route.params;
  const questions = item?.questions ?? [];
  const { colorBGTextHigh, textDisabled } = useTheme();
  const [answers, setAnswers] = useState<Answers>({});
  const [focusId, setFocusId] = useState('');
  const [isSaving, setSaving] = useState(false);
  const nextStart = useRef(0);
  const refs = useRef<(TextInput | null)[]>([]);
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.INFORMATIONAL_FLOW_QUESTIONS.informationalFlowQuestions,
    screenName: current_screen_name,
    startTime: ttiTimeStart,
  });

  const isAnswered = hasAnswer(answers);
  const leave = () => navigation.navigate('GetStartedScreen');
  const mapIdToValue = useCallback(
    (id: string, answer: Answer) => setAnswers((before) => ({ ...before, [id]: answer })),
    [],
  );

  const tellInFront = useTellInFront();
  const { callUpdateSurveyByMobile } = useUpdateSurveyByMobile({
    onCompleted: () => {
      setSaving(false);
      tellInFront(() => navigation.navigate('BlankSelfSignUp', { ttiTimeStart: nextStart.current }));
    },
    onError: ({ message }) => {
      Toast({ message: `${texts.SAVING_FAILED} ${message}` });
      setSaving(false);
    },
  });

  const handleContinue = async () => {
    setSaving(true);
    nextStart.current = getCurrentTime();
    click_button({ parameters: { 'Button Name': 'Continue', current_screen_name } });
    if (await warnIfOffline()) return setSaving(false);
    const additional_information = toJSONStringify(answersByQuestion(answers, questions));
    return callUpdateSurveyByMobile({
      formData: getRegisterObject({ ...record, additional_information }),
      mobile: getContactNumberInRecord(record),
    });
  };

  return (
    <SignUpFrame
      screenName={current_screen_name}
      iconName={iconNames.CLOSE}
      onPressBack={leave}
      footer={
        <LargeButton
          label={appStrings.SUBMIT}
          rightIconComponent={
            <FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={isAnswered ? colorBGTextHigh : textDisabled} />
          }
          onPress={handleContinue}
          isDisabled={!isAnswered}
          buttonTestID="informational-submit-btn"
        />
      }
    >
      <ZTPublicScreenHeader
        title={texts.COMING_SOON_EXCLAMATION}
        subtitle={texts.PASENSYA_NA_HINDI_PA_AVAILABLE}
        customContainer={{ paddingBottom: 20 }}
      />
      {questions.map((question) => (
        <CustomInput
          key={question.id}
          item={question}
          mapIdToValues={mapIdToValue}
          refs={refs}
          onFocus={(id) => () => setFocusId(id)}
          focusId={focusId}
        />
      ))}
      <LoadingModal show={isSaving} onCloseModal={navigation.goBack} />
    </SignUpFrame>
  );
};

export default InformationalFlow;
