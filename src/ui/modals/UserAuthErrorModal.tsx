import { type ReactNode, useEffect } from 'react';
import { click_popup_button, close_popup, view_popup } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { useTheme } from '@/ui/theme/themeContext';
import { Dialog } from './Dialog';

interface UserAuthErrorModalProps {
  titleText?: string;
  messageText?: string;
  children?: ReactNode;
  showPrimaryBtn?: boolean;
  primaryBtnText?: string;
  onPressPrimary?: () => void;
  showSecondaryBtn?: boolean;
  secondaryBtnText?: string;
  onPressSecondary?: () => void;
  /** Called by the phone's back button. */
  onClose: () => void;
  /** The dialog's name in events. Without a name, the app doesn't report that the dialog has appeared. */
  popUpName?: string;
  primaryCTATestID?: string;
  screenName?: string;
}

/** Shows what went wrong with a sign-in. The caller removes the dialog to close it. */
export const UserAuthErrorModal = ({
  titleText = '',
  messageText = '',
  children,
  showPrimaryBtn = false,
  primaryBtnText = '',
  onPressPrimary,
  showSecondaryBtn = false,
  secondaryBtnText = '',
  onPressSecondary,
  onClose,
  popUpName = '',
  primaryCTATestID = '',
  screenName = '',
}: UserAuthErrorModalProps) => {
  const theme = useTheme();

  useEffect(() => {
    if (!popUpName) return;
    const parameters = { popup_name: popUpName, current_screen_name: screenName };
    view_popup({ parameters });
    return () => close_popup({ parameters });
  }, []);

  const press = (label: string, action?: () => void) => () => {
    if (label) {
      click_popup_button({
        parameters: { 'Popup Name': popUpName, 'Button Name': label, current_screen_name: screenName },
      });
    }
    action?.();
  };

  return (
    <Dialog
      onCloseModal={null}
      onRequestClose={onClose}
      width="90%"
      picture={<FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={53} color={theme.negativeBase} />}
      title={titleText || undefined}
      message={messageText || undefined}
      primary={{
        isVisible: showPrimaryBtn,
        label: primaryBtnText,
        onPress: press(primaryBtnText, onPressPrimary),
        buttonTestID: primaryCTATestID,
      }}
      secondary={{
        isVisible: showSecondaryBtn,
        label: secondaryBtnText,
        onPress: press(secondaryBtnText, onPressSecondary),
        buttonStyles: { marginVertical: 12, borderWidth: 2, borderColor: theme.primaryBase },
      }}
    >
      {children}
    </Dialog>
  );
};
