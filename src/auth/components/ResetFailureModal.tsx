import { click_popup_button } from '@/analytics/events/popups';
import { PASSWORD_RESET_FAILED, RESET_FAILURE_MODAL_DATA } from '@/auth/tables/mpinScreenTexts';
import { popUpNames } from '@/contract/analyticsNames';
import { iconNames } from '@/contract/iconNames';
import { LargeButton } from '@/ui/components/LargeButton';
import { useTheme } from '@/ui/theme/themeContext';
import { MpinDialog } from './MpinDialog';

interface ResetFailureModalProps {
  isVisible?: boolean;
  message?: string;
  /** Logs in again. */
  onPositivePress?: () => void;
  /** Asks for help. */
  onNegativePress?: () => void;
  screenName?: string;
}

const popUpName = popUpNames.MPIN.PasswordResetModal;
const { PRIMARY_CTA, SECONDARY_CTA } = RESET_FAILURE_MODAL_DATA;

/** Tells that a new MPIN was refused, and offers ways out. */
export const ResetFailureModal = ({
  isVisible,
  message,
  onPositivePress,
  onNegativePress,
  screenName = '',
}: ResetFailureModalProps) => {
  const { lightBGError } = useTheme();
  const press = (label: string, action?: () => void) => () => {
    click_popup_button({
      parameters: { 'Button Name': label, popup_name: popUpName, current_screen_name: screenName },
    });
    action?.();
  };
  return (
    <MpinDialog
      isVisible={isVisible}
      icon={{ icon: iconNames.CIRCLE_EXCLAMATION, size: 40, color: lightBGError }}
      title={PASSWORD_RESET_FAILED.HEADING}
      subtitle={message}
      popUpName={popUpName}
      screenName={screenName}
    >
      <LargeButton
        label={PRIMARY_CTA}
        onPress={press(PRIMARY_CTA, onPositivePress)}
        buttonTestID="reset-failure-log-in-btn"
      />
      <LargeButton
        isPlain
        label={SECONDARY_CTA}
        onPress={press(SECONDARY_CTA, onNegativePress)}
        buttonTestID="reset-failure-help-btn"
      />
    </MpinDialog>
  );
};
