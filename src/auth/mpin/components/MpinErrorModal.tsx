import { MpinDialog } from '@/auth/components/MpinDialog';
import { mpinTexts } from '@/auth/mpinTexts';
import { VERIFICATION_SCREEN_DATA } from '@/auth/rules/mpinScreenTexts';
import { popUpNames } from '@/contract/analyticsNames';
import { appStrings } from '@/core/appStrings';
import { useTheme } from '@/ui/theme/themeContext';

interface MpinErrorModalProps {
  isVisible?: boolean;
  title?: string;
  messageText?: string;
  isAttemptExceeded?: boolean;
  onDismiss?: () => void;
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
}: MpinErrorModalProps) => (
  <MpinDialog
    isVisible={isVisible}
    title={title}
    subtitle={
      isAttemptExceeded
        ? VERIFICATION_SCREEN_DATA.MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_3
        : `${mpinTexts.ILAGAY_ANG_TAMANG_4_DIGIT_PASSWORD}\n\n${messageText}`
    }
    popUpName={popUpName || popUpNames.MPIN.MPINErrorModal}
    screenName={screenName}
    primary={
      isAttemptExceeded
        ? { label: appStrings.USE_OTHER_METHODS, onPress: onPressTryOther, buttonTestID: 'mpin-error-other-btn' }
        : { label: appStrings.TRY_AGAIN, onPress: onDismiss, buttonTestID: 'mpin-error-try-again-btn' }
    }
    secondary={{
      label: VERIFICATION_SCREEN_DATA.resetPassword,
      onPress: onPressReset,
      buttonStyles: { marginVertical: 12, borderWidth: 2, borderColor: useTheme().primaryBase },
      buttonTestID: 'mpin-error-reset-btn',
    }}
  />
);
