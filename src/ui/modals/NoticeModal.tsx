import type { ReactNode } from 'react';
import { click_popup_button } from '@/analytics/events/popups';
import { Dialog } from './Dialog';
import { useViewPopup } from './useViewPopup';

export interface NoticeModalProps {
  title?: string;
  message: string;
  isVisible: boolean;
  popupName: string;
  screenName: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  handlePrimaryButton?: () => void;
  /** Also called by a press anywhere outside the buttons. */
  handleSecondaryButton: () => void;
}

interface Looks {
  picture: ReactNode;
  testID: string;
  /** The parameters of the event that the app sends when the notice appears. */
  viewParameters: object;
}

/** Tells the owner why something isn't possible now. The event of a press contains the label of the pressed button. */
export const NoticeModal = ({
  title,
  message = '',
  isVisible,
  popupName,
  screenName,
  primaryButtonText = '',
  secondaryButtonText = '',
  handlePrimaryButton,
  handleSecondaryButton,
  picture,
  testID,
  viewParameters,
}: NoticeModalProps & Looks) => {
  useViewPopup(isVisible, () => viewParameters);
  const button = (label: string, action?: () => void) => ({
    label,
    buttonTestID: `${testID}-${label}`,
    onPress: () => {
      click_popup_button({
        parameters: { button_name: label, popup_name: popupName, current_screen_name: screenName },
      });
      action?.();
    },
  });
  return (
    <Dialog
      isVisible={isVisible}
      onCloseModal={handleSecondaryButton}
      picture={picture}
      title={title}
      message={message}
      primary={button(primaryButtonText, handlePrimaryButton)}
      secondary={button(secondaryButtonText, handleSecondaryButton)}
      testID={testID}
    />
  );
};
