import { MpinDialog } from '@/auth/components/MpinDialog';
import { mpinTexts } from '@/auth/mpinTexts';
import { VERIFICATION_SCREEN_DATA } from '@/auth/rules/mpinScreenTexts';
import { texts } from '@/auth/texts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';
import { useTheme } from '@/ui/theme/themeContext';

interface MpinErrorModalProps {
  isVisible?: boolean;
  title?: string;
  messageText?: string;
  isAttemptExceeded?: boolean;
  /** The phone's back button calls this too. */
  onDismiss: () => void;
  /** Opens the other ways to sign in. Omit this callback if there are none. */
  onPressTryOther?: () => void;
  onPressReset?: () => void;
  popUpName?: string;
  screenName?: string;
}

/** Tells an owner who signs in that the MPIN was wrong, or that no try is left. */
export const MpinErrorModal = ({
  isVisible,
  title = '',
  messageText = '',
  isAttemptExceeded = false,
  onDismiss,
  onPressTryOther,
  onPressReset,
  popUpName = '',
  screenName = '',
}: MpinErrorModalProps) => {
  const { primaryBase } = useTheme();
  const tryAgain = { label: appStrings.TRY_AGAIN, onPress: onDismiss, buttonTestID: 'mpin-error-try-again-btn' };
  const tryOther = {
    label: appStrings.USE_OTHER_METHODS,
    onPress: onPressTryOther,
    buttonTestID: 'mpin-error-other-btn',
  };
  const reset = {
    label: VERIFICATION_SCREEN_DATA.resetPassword,
    onPress: onPressReset,
    buttonTestID: 'mpin-error-reset-btn',
  };
  const close = { label: appStrings.CLOSE, onPress: onDismiss, buttonTestID: 'mpin-error-close-btn' };
  const [primary, secondary] = !isAttemptExceeded
    ? [tryAgain, reset]
    : onPressTryOther
      ? [tryOther, reset]
      : [reset, close];
  const next = onPressTryOther ? VERIFICATION_SCREEN_DATA.MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_3 : texts.CREATE_A_NEW_ONE;
  return (
    <MpinDialog
      isVisible={isVisible}
      title={title}
      subtitle={
        isAttemptExceeded
          ? `${messageText}\n${next}`
          : `${mpinTexts.ILAGAY_ANG_TAMANG_4_DIGIT_PASSWORD}\n\n${messageText}`
      }
      popUpName={popUpName || popUpNames.MPIN.MPINErrorModal}
      screenName={screenName}
      onClose={onDismiss}
      primary={primary}
      secondary={{ ...secondary, buttonStyles: { marginVertical: 12, borderWidth: 2, borderColor: primaryBase } }}
    />
  );
};
