import { useEffect } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { Dialog } from '@/ui/modals/Dialog';

interface Way {
  label: string;
  /** In the report of the tap. */
  button_name: string;
  onPress: () => void;
}

interface ReservationDialogProps {
  popup_name: string;
  screenName: string;
  title: string;
  message: string;
  primary: Way;
  secondary: Way;
}

/** Tells what becomes of a reserved delivery date. Only its buttons close it. */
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
  return (
    <Dialog
      isDark
      isVisible
      onCloseModal={null}
      title={title}
      message={message}
      primary={toButton(primary)}
      secondary={toButton(secondary)}
    />
  );
};
