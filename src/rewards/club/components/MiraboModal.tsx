import type { ComponentType } from 'react';
import { appStrings } from '@/core/appStrings';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface MiraboModalProps {
  visible?: boolean;
  screenName?: string;
  popUpName?: string;
  /** A value of `illustrationNames`. */
  icon?: string;
  title?: string;
  description?: string;
  /** Shown below the description, or instead of it. */
  descriptionTextComponent?: ComponentType;
  primaryButtonText?: string;
  /** Runs for the main button and for the phone's back button. */
  handleOnPress: () => void;
  secondayButtonText?: string;
  handleOnPressSecondary?: () => void;
  /** If false, a press outside the notice runs `handleOnPress`, too. */
  isDisabledOnPress?: boolean;
}

/** A notice of the club. */
export const MiraboModal = ({
  visible = false,
  screenName = '',
  popUpName = '',
  icon = '',
  title = '',
  description,
  descriptionTextComponent: Description,
  primaryButtonText = appStrings.OK,
  handleOnPress,
  secondayButtonText = '',
  handleOnPressSecondary,
  isDisabledOnPress = true,
}: MiraboModalProps) => {
  useViewPopup(visible, () => ({ popup_name: popUpName, current_screen_name: screenName }));
  return (
    <Dialog
      isDark
      isVisible={visible}
      picture={<ZTIcons icon={icon} />}
      title={title}
      message={description}
      onCloseModal={isDisabledOnPress ? null : handleOnPress}
      onRequestClose={handleOnPress}
      primary={{ label: primaryButtonText, onPress: handleOnPress }}
      secondary={{ label: secondayButtonText, onPress: handleOnPressSecondary, isVisible: secondayButtonText !== '' }}
    >
      {Description && <Description />}
    </Dialog>
  );
};
