import { click_popup_button } from '@/analytics/events/popups';
import { getForgotPasswordModalData } from '@/auth/rules/mpinFlowHelpers';
import { popUpNames } from '@/contract/analyticsNames';
import { iconNames } from '@/contract/iconNames';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/components/LargeButton';
import { useTheme } from '@/ui/theme/themeContext';
import { MpinDialog } from './MpinDialog';

interface ForgotPasswordModalProps {
  isVisible?: boolean;
  isNewDevice?: boolean;
  /** Both get the name of their button. */
  onPositivePress?: (label: string) => void;
  onNegativePress?: (label: string) => void;
  screenName?: string;
}

const popUpName = popUpNames.MPIN.ForgotPasswordModal;

/** Says how a forgotten MPIN is replaced: by a code, or by a call on a phone that the account doesn't know yet. */
export const ForgotPasswordModal = ({
  isVisible,
  isNewDevice = false,
  onPositivePress,
  onNegativePress,
  screenName = '',
}: ForgotPasswordModalProps) => {
  const { primaryBase } = useTheme();
  const { header, title, label } = getForgotPasswordModalData(isNewDevice);
  const press = (name: string, action?: (label: string) => void) => () => {
    click_popup_button({
      parameters: { 'Button Name': name, popup_name: popUpName, current_screen_name: screenName },
    });
    action?.(name);
  };
  return (
    <MpinDialog
      isVisible={isVisible}
      icon={{ icon: iconNames.CIRCLE_QUESTION, size: 40, color: primaryBase }}
      title={header}
      subtitle={title}
      popUpName={popUpName}
      screenName={screenName}
    >
      <LargeButton label={label} onPress={press(label, onPositivePress)} buttonTestID="forgot-password-confirm-btn" />
      <LargeButton
        isPlain
        label={appStrings.CANCEL}
        onPress={press('Cancel', onNegativePress)}
        buttonTestID="forgot-password-cancel-btn"
      />
    </MpinDialog>
  );
};
