import { useMemo, useState } from 'react';
import { Text } from 'react-native';
import { click_button, click_popup_button, close_popup, showErrorPrompt } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { SecurityVerificationErrorDialog } from '@/auth/changeNumber/components/SecurityVerificationErrorDialog';
import { AnswerFields } from '@/auth/components/AnswerFields';
import { AnswerFieldsSkeleton } from '@/auth/components/AnswerFieldsSkeleton';
import { AuthFrame } from '@/auth/components/AuthFrame';
import { securityQuestionsRequests } from '@/auth/requests/securityQuestionsRequests';
import { useSecurityQuestions } from '@/auth/requests/useSecurityQuestions';
import { attemptsLeft } from '@/auth/rules/otpHelpers';
import { type Answers, drawQuestions, judgeAnswers } from '@/auth/rules/securityQuestions';
import { addOwnerProof } from '@/auth/state/numberChangeProof';
import { testIds } from '@/auth/testIds';
import { MPIN_BLOCKED_TYPES } from '@/contract/mpin';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { usePending } from '@/core/usePending';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = 'Security Questions verification';
const { ANSWER, SUBMIT_BUTTON } = testIds.ANSWER_CHECK_SCREEN;
const usualTries = 3;

/** Asks the owner of an old number some of the account's security questions. */
const SecurityQuestionsVerification = ({ route, navigation }: ScreenProps<'SecurityQuestionsVerification'>) => {
  const { mobile_number } = route.params;
  const mobile = `0${mobile_number}`;
  const styles = useStyles();
  const loaded = useSecurityQuestions(mobile);
  const { data } = loaded;
  const triesLeft = data?.triesLeft ?? usualTries;
  const asked = useMemo(() => drawQuestions(data?.questions ?? []), [data]);
  const [answers, setAnswers] = useState<Answers>({});
  const [checks, setChecks] = useState(0);
  const [error, setError] = useState<string>();
  const { pending, waitFor } = usePending();
  const attempts = Math.max(0, triesLeft - checks);

  const check = async () => {
    const reply = await securityQuestionsRequests.verifySecurityQuestions(asked, answers, mobile);
    if (!reply) return Toast({ message: texts.ANSWERS_NOT_CHECKED });
    const { message = '' } = reply;
    const { result, wrong } = judgeAnswers(reply, asked);
    if (result === 'unknown') return Toast({ message: texts.ANSWERS_NOT_CHECKED });
    setAnswers({});
    if (result === 'right') {
      setChecks(0);
      addOwnerProof(mobile_number, 'answers');
      return navigation.navigate('ChangeNumberNewScreen', { mobile_number });
    }
    if (result === 'blocked') {
      setChecks(triesLeft);
      return navigation.navigate('MPINStack', {
        screen: 'DeviceBlocked',
        // Leave `mobile` empty, because the owner may no longer have the old number.
        params: { Type: MPIN_BLOCKED_TYPES.REQUEST_FAILED, errorMessage: message, mobile: '' },
      });
    }
    setChecks((count) => count + 1);
    setError(message);
    showErrorPrompt({
      parameters: {
        'Prompt Name': 'Show Invalid Answer Error Prompt',
        'Field Name': wrong.map(({ question }) => question).join(','),
        current_screen_name,
      },
    });
  };

  const submit = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.SUBMIT_SECURITY_QUESTIONS, current_screen_name } });
    waitFor(appStrings.LOADING_MESSAGE, check);
  };

  const popup = { popup_name: popUpNames.AnswerSecurityQuestionsError, current_screen_name };
  const closeDialog = (button_type: string, button_name: string) => {
    click_popup_button({ parameters: { ...popup, button_type, button_name } });
    setError(undefined);
  };

  return (
    <AuthFrame
      screenName={current_screen_name}
      footer={
        <LargeButton
          label={appStrings.SUBMIT}
          onPress={submit}
          isDisabled={!asked.length || asked.some(({ id }) => !answers[id])}
          buttonTestID={SUBMIT_BUTTON}
        />
      }
    >
      <ZTPublicScreenHeader
        title={texts.SECURITY_QUESTIONS}
        subtitle={texts.TYPE_PREVIOUS_ANSWER}
        customContainer={styles.header}
      />
      <LoadedView loaded={loaded} failedText={texts.QUESTIONS_FAILED} skeleton={<AnswerFieldsSkeleton />}>
        {() => (
          <>
            <AnswerFields
              // After a wrong answer, replace the fields. Otherwise the emptied fields would show an error.
              key={checks}
              questions={asked}
              answers={answers}
              onAnswer={(id, answer) => setAnswers((given) => ({ ...given, [id]: answer }))}
              testID={ANSWER}
            />
            <Text style={styles.tries}>{attemptsLeft(attempts)}</Text>
          </>
        )}
      </LoadedView>
      <LoadingModal show={pending !== ''} message={pending} />
      <SecurityVerificationErrorDialog
        isVisible={error !== undefined}
        error={error ?? ''}
        attempts={attempts}
        screenName={current_screen_name}
        onPressTryAgain={() => closeDialog('primary', 'Try Again')}
        onPressCallHotline={() => {
          closeDialog('secondary', ButtonNames.CALL_HOTLINE);
          navigation.navigate('ContactUs', { ttiTimeStart: getCurrentTime() });
        }}
        onPressOutside={() => {
          close_popup({ parameters: popup });
          setError(undefined);
        }}
      />
    </AuthFrame>
  );
};

export default SecurityQuestionsVerification;

const useStyles = createStyles((theme) => ({
  header: { paddingBottom: 20 },
  tries: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
}));
