import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { useTheme } from '@/ui/theme/themeContext';
import { Dialog } from './Dialog';
import type { StatusModalProps } from './LinkedBankStatusModal';

interface AcceptQRModalProps extends StatusModalProps {
  show?: boolean;
  /** Despite its name, this isn't an image. Any text here shows an open padlock in place of the icon. */
  imageSource?: string;
}

/** Shown to an owner who wants to take payments by QR code. It shows the next step, or why this isn't possible yet. */
export const AcceptQRModal = ({
  show = true,
  imageSource = '',
  iconName,
  title,
  message,
  primaryButtonText,
  secondaryButtonText,
  handlePrimaryButton,
  handleSecondaryButton,
}: AcceptQRModalProps) => {
  const theme = useTheme();
  if (!show) return null;
  const icon = iconName && <FAIcon icon={iconName} size={42} color={theme.negativeDark} />;
  return (
    <Dialog
      isDark
      onCloseModal={null}
      onRequestClose={handleSecondaryButton}
      picture={imageSource ? <ZTIcons icon={illustrationNames.UNLOCK} iconStyle={{ marginTop: 0 }} /> : icon}
      title={title}
      message={message}
      primary={{ label: primaryButtonText, onPress: handlePrimaryButton }}
      secondary={{
        isVisible: Boolean(secondaryButtonText),
        label: secondaryButtonText,
        onPress: handleSecondaryButton,
      }}
    />
  );
};
