import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { MpinDialog } from '@/auth/components/MpinDialog';
import { attemptsLeft } from '@/auth/rules/otpHelpers';
import { signInTexts } from '@/auth/signInTexts';
import { testIds } from '@/auth/testIds';
import { popUpNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';

interface SecurityVerificationErrorDialogProps {
  isVisible: boolean;
  /** The service's message. */
  error: string;
  attempts: number;
  onPressTryAgain: () => void;
  onPressCallHotline: () => void;
  onPressOutside: () => void;
  screenName: string;
}

const { TRY_AGAIN_BUTTON, CALL_HOTLINE_BUTTON } = testIds.ANSWER_CHECK_SCREEN;

/** Tells the owner that an answer was wrong, and how many tries are left. */
export const SecurityVerificationErrorDialog = ({
  isVisible,
  error,
  attempts,
  onPressTryAgain,
  onPressCallHotline,
  onPressOutside,
  screenName,
}: SecurityVerificationErrorDialogProps) => (
  <MpinDialog
    isVisible={isVisible}
    title={error || texts.WRONG_ANSWER}
    subtitle={attemptsLeft(attempts)}
    popUpName={popUpNames.AnswerSecurityQuestionsError}
    screenName={screenName}
    onClose={onPressOutside}
    isClosedBeside
    primary={{ label: appStrings.TRY_AGAIN, onPress: onPressTryAgain, buttonTestID: TRY_AGAIN_BUTTON }}
    secondary={{
      label: signInTexts.CALL_ZENTARO_HOTLINE,
      onPress: onPressCallHotline,
      buttonTestID: CALL_HOTLINE_BUTTON,
    }}
  />
);
