import { appStrings } from '@/core/appStrings';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';

interface ScanToPayErrorModalProps {
  /** A value of `illustrationNames`. */
  iconName?: string;
  title: string;
  message: string;
  primaryButtonText: string;
  secondaryButtonText?: string;
  showSecondaryButton?: boolean;
  handlePrimaryButton?: () => void;
  /** Runs when the owner presses the secondary button or the phone's back button. */
  handleSecondaryButton: () => void;
  testID: string;
}

/** A pop-up with an error. A press outside doesn't close it. */
export const ScanToPayErrorModal = ({
  iconName = illustrationNames.INFO,
  title,
  message,
  primaryButtonText,
  secondaryButtonText = appStrings.CANCEL,
  showSecondaryButton = true,
  handlePrimaryButton,
  handleSecondaryButton,
  testID,
}: ScanToPayErrorModalProps) => (
  <Dialog
    isDark
    onCloseModal={null}
    onRequestClose={handleSecondaryButton}
    picture={<ZTIcons icon={iconName} />}
    title={title}
    message={message}
    primary={{
      label: primaryButtonText,
      onPress: handlePrimaryButton,
      buttonTestID: `${testID}-${primaryButtonText}`,
    }}
    secondary={{
      label: secondaryButtonText,
      onPress: handleSecondaryButton,
      isVisible: showSecondaryButton,
      buttonTestID: `${testID}-${secondaryButtonText}`,
    }}
    testID={testID}
  />
);
