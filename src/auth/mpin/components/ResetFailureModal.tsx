import { MpinDialog, reportedPress } from '@/auth/components/MpinDialog';
import { PASSWORD_RESET_FAILED, RESET_FAILURE_MODAL_DATA } from '@/auth/rules/mpinScreenTexts';
import { popUpNames } from '@/contract/names/analyticsNames';

interface ResetFailureModalProps {
  isVisible?: boolean;
  message?: string;
  /** Logs in again. */
  onPositivePress?: () => void;
  /** Asks for help. */
  onNegativePress?: () => void;
  /** The phone's back button calls this. */
  onClose: () => void;
  screenName?: string;
}

const popUpName = popUpNames.MPIN.PasswordResetModal;
const { PRIMARY_CTA, SECONDARY_CTA } = RESET_FAILURE_MODAL_DATA;

/** Tells the owner that the service refused a new MPIN, and offers a new login or help. */
export const ResetFailureModal = ({
  isVisible,
  message,
  onPositivePress,
  onNegativePress,
  onClose,
  screenName = '',
}: ResetFailureModalProps) => {
  const press = reportedPress(popUpName, screenName);
  return (
    <MpinDialog
      isVisible={isVisible}
      title={PASSWORD_RESET_FAILED.HEADING}
      subtitle={message}
      popUpName={popUpName}
      screenName={screenName}
      onClose={onClose}
      primary={{
        label: PRIMARY_CTA,
        onPress: press(PRIMARY_CTA, () => onPositivePress?.()),
        buttonTestID: 'reset-failure-log-in-btn',
      }}
      secondary={{
        label: SECONDARY_CTA,
        onPress: press(SECONDARY_CTA, () => onNegativePress?.()),
        buttonTestID: 'reset-failure-help-btn',
      }}
    />
  );
};
