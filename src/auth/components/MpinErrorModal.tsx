import { mpinTexts } from '@/auth/mpinTexts';
import { VERIFICATION_SCREEN_DATA } from '@/auth/tables/mpinScreenTexts';
import { popUpNames } from '@/contract/analyticsNames';
import { iconNames } from '@/contract/iconNames';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/components/LargeButton';
import { useTheme } from '@/ui/theme/themeContext';
import { MpinDialog } from './MpinDialog';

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
}: MpinErrorModalProps) => {
  const { negativeBase, primaryBase } = useTheme();
  return (
    <MpinDialog
      isVisible={isVisible}
      icon={{ icon: iconNames.CIRCLE_EXCLAMATION, size: 52, color: negativeBase }}
      title={title}
      subtitle={
        isAttemptExceeded
          ? VERIFICATION_SCREEN_DATA.MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_3
          : `${mpinTexts.ILAGAY_ANG_TAMANG_4_DIGIT_PASSWORD}\n\n${messageText}`
      }
      popUpName={popUpName || popUpNames.MPIN.MPINErrorModal}
      screenName={screenName}
    >
      {isAttemptExceeded ? (
        <LargeButton
          label={appStrings.USE_OTHER_METHODS}
          onPress={onPressTryOther}
          buttonTestID="mpin-error-other-btn"
        />
      ) : (
        <LargeButton label={appStrings.TRY_AGAIN} onPress={onDismiss} buttonTestID="mpin-error-try-again-btn" />
      )}
      <LargeButton
        isPlain
        label={VERIFICATION_SCREEN_DATA.resetPassword}
        onPress={onPressReset}
        buttonStyles={{ marginVertical: 12, borderWidth: 2, borderColor: primaryBase }}
        buttonTestID="mpin-error-reset-btn"
      />
    </MpinDialog>
  );
};
