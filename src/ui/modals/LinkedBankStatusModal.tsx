import { appStrings } from '@/core/appStrings';
import { FAIcon, type FAIconProps } from '@/ui/icons/FAIcon';
import { useTheme } from '@/ui/theme/themeContext';
import { Dialog } from './Dialog';
import { modalTestIds } from './modalTestIds';

export interface StatusModalProps {
  iconName?: FAIconProps['icon'];
  title?: string;
  message?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  handlePrimaryButton?: () => void;
  /** The phone's back button calls this too, even if there is no second button. */
  handleSecondaryButton: () => void;
}

const { RELINK_CONFIRM, RELINK_CANCEL } = modalTestIds.LINKED_BANK_STATUS;

/** Shows the status of a linked bank account, and what the owner can do. The caller removes the dialog to close it. */
export const LinkedBankStatusModal = ({
  iconName,
  title,
  message,
  primaryButtonText,
  secondaryButtonText = appStrings.CANCEL,
  handlePrimaryButton,
  handleSecondaryButton,
}: StatusModalProps) => {
  const { warningText } = useTheme();
  return (
    <Dialog
      isDark
      width="80%"
      onCloseModal={null}
      onRequestClose={handleSecondaryButton}
      picture={iconName && <FAIcon icon={iconName} size={40} color={warningText} />}
      title={title}
      message={message}
      primary={{ label: primaryButtonText, onPress: handlePrimaryButton, buttonTestID: RELINK_CONFIRM }}
      secondary={{ label: secondaryButtonText, onPress: handleSecondaryButton, buttonTestID: RELINK_CANCEL }}
    />
  );
};
