import { useEffect } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { Dialog } from '@/ui/modals/Dialog';

interface Way {
  label: string;
  /** The name of the button in events. */
  button_name: string;
  onPress: () => void;
}

interface ReservationDialogProps {
  popup_name: string;
  screenName: string;
  title: string;
  message: string;
  primary: Way;
  /** The button that changes nothing. The phone's back button does the same. */
  secondary: Way;
}

/** A dialog about a reserved delivery date. A press outside doesn't close it. */
export const ReservationDialog = ({
  popup_name,
  screenName,
  title,
  message,
  primary,
  secondary,
}: ReservationDialogProps) => {
  const parameters = { popup_name, current_screen_name: screenName };
  useEffect(() => {
    view_popup({ parameters });
  }, []);
  const toButton = ({ label, button_name, onPress }: Way) => ({
    label,
    onPress: () => {
      click_popup_button({ parameters: { ...parameters, button_name } });
      onPress();
    },
  });
  const close = toButton(secondary);
  return (
    <Dialog
      isDark
      isVisible
      onCloseModal={null}
      onRequestClose={close.onPress}
      title={title}
      message={message}
      primary={toButton(primary)}
      secondary={close}
    />
  );
};
