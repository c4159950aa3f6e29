import { MpinDialog } from '@/auth/components/MpinDialog';
import { VERIFICATION_SCREEN_DATA } from '@/auth/rules/mpinScreenTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { CHANGE_MPIN_ERROR_MODAL } from '@/core/appTexts/security';

interface ChangeMpinErrorModalProps {
  isVisible?: boolean;
  title?: string;
  messageText?: string;
  isAttemptExceeded?: boolean;
  buttonLabel?: string;
  /** The phone's back button calls this too. */
  onPressTryAgain: () => void;
  onPressResetPassword?: () => void;
  popUpName?: string;
}

/** Tells an owner who changes the MPIN that the current one was wrong, or that no try is left. */
export const ChangeMpinErrorModal = ({
  isVisible,
  title = '',
  messageText = '',
  isAttemptExceeded = false,
  buttonLabel = '',
  onPressTryAgain,
  onPressResetPassword,
  popUpName = '',
}: ChangeMpinErrorModalProps) => (
  <MpinDialog
    isVisible={isVisible}
    title={title}
    subtitle={
      isAttemptExceeded
        ? `${CHANGE_MPIN_ERROR_MODAL.maxAttemptsReachedTitle}\n${messageText}`.trim()
        : CHANGE_MPIN_ERROR_MODAL.failedTitle(messageText)
    }
    popUpName={popUpName || popUpNames.MPIN.MPINErrorModal}
    screenName={screenNames.MPIN.VerificationScreen}
    onClose={onPressTryAgain}
    primary={
      isAttemptExceeded
        ? {
            label: VERIFICATION_SCREEN_DATA.resetPassword,
            onPress: onPressResetPassword,
            buttonTestID: 'change-mpin-error-reset-btn',
          }
        : {
            label: buttonLabel || appStrings.TRY_AGAIN,
            onPress: onPressTryAgain,
            buttonTestID: 'change-mpin-error-try-again-btn',
          }
    }
  />
);
