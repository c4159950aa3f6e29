import { useEffect, useState } from 'react';
import { answer_security_questions } from '@/analytics/events/signIn';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { AnswerFields } from '@/auth/components/AnswerFields';
import { AnswerFieldsSkeleton } from '@/auth/components/AnswerFieldsSkeleton';
import { AuthFrame } from '@/auth/components/AuthFrame';
import { useSecurityQuestions } from '@/auth/requests/useSecurityQuestions';
import type { Answers } from '@/auth/rules/securityQuestions';
import { useSaveSecurityQuestions } from '@/auth/signIn/requests/useSaveSecurityQuestions';
import { testIds } from '@/auth/testIds';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { isEmpty } from '@/core/values/isEmpty';
import { exitApp } from '@/platform/device/backButton';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.SecurityQuestionsActivity;
const { SECURITY_QUESTIONS, CONTINUE_BUTTON } = testIds.SECURITY_QUESTIONS_SCREEN;

/**
 * Asks a signed-in owner some questions. If the owner loses the number later, the answers can verify their identity.
 * The owner can't skip this.
 */
const SecurityQuestions = ({ route }: ScreenProps<'SecurityQuestions'>) => {
  const [openedAt] = useState(Date.now);
  const loaded = useSecurityQuestions();
  const { status, data: { questions } = { questions: [] } } = loaded;
  const [answers, setAnswers] = useState<Answers>({});
  const { pending, waitFor } = usePending();
  const required = questions.filter(({ is_required }) => is_required);

  const goOn = () => {
    const isNewSelfSignUp = keyValueStore.get(envConfig.IS_NEW_SELF_SIGNUP) === 'TRUE';
    sessionOperations.setIsTovraAccountQRLoginSQ(false);
    sessionOperations.setShowSecurityQuestions(true, false, isNewSelfSignUp);
  };

  useEffect(() => {
    if (status !== 'loaded') return;
    if (!questions.length) return goOn();
    callTTIEvent({
      current_screen_name,
      startTime: route.params.startTimeTTI ?? getCurrentTime(),
      componentName: ttiComponentNames.SECURITY_QUESTIONS.SCREEN,
      previousScreenName: screenHistory().previousScreen,
    });
  }, [status, !questions.length]);

  const { saveSecurityQuestions } = useSaveSecurityQuestions((isSaved, refusal) => {
    if (!isSaved) return Toast({ message: refusal ?? texts.SOMETHING_WENT_WRONG_TRY_AGAIN });
    goOn();
  });

  const save = () => {
    if (required.some(({ id }) => isEmpty(answers[id]))) {
      return Toast({ message: texts.SECURITY_QUESTIONS_TOAST_MESSAGE, isShort: false, kind: 'note' });
    }
    answer_security_questions({
      parameters: {
        time_spent: Date.now() - openedAt,
        is_new_user: keyValueStore.get(storageKeys.IS_NEW_USER),
        current_screen_name,
      },
    });
    waitFor(appStrings.LOADING_MESSAGE, () => saveSecurityQuestions(answers, questions));
  };

  return (
    <AuthFrame
      screenName={current_screen_name}
      testID={SECURITY_QUESTIONS}
      onPressBack={exitApp}
      footer={
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={save}
          isDisabled={!questions.length || required.some(({ id }) => !answers[id])}
          buttonTestID={CONTINUE_BUTTON}
        />
      }
    >
      <ZTPublicScreenHeader
        title={texts.SIGURADUHING_SECURED_ANG_ACCOUNT}
        subtitle={texts.SECURITY_QUESTIONS_SUBTITLE}
        customContainer={styles.header}
        testID={SECURITY_QUESTIONS}
      />
      <LoadedView loaded={loaded} failedText={texts.QUESTIONS_FAILED} skeleton={<AnswerFieldsSkeleton />}>
        {() => (
          <AnswerFields
            questions={questions}
            answers={answers}
            onAnswer={(id, answer) => setAnswers((given) => ({ ...given, [id]: answer }))}
            testID={SECURITY_QUESTIONS}
          />
        )}
      </LoadedView>
      <LoadingModal show={pending !== ''} message={pending} />
    </AuthFrame>
  );
};

export default SecurityQuestions;

const styles = { header: { paddingBottom: 20 } };
