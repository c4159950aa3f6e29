import { useEffect } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import type { ZTButtonProps } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Dialog } from '@/ui/modals/Dialog';
import { useTheme } from '@/ui/theme/themeContext';

interface MpinDialogProps {
  isVisible?: boolean;
  isQuestion?: boolean;
  title: string;
  subtitle?: string;
  popUpName: string;
  screenName: string;
  /** Closes the dialog. The phone's back button calls this too. */
  onClose: () => void;
  /** True if a press outside the dialog closes it as well. */
  isClosedBeside?: boolean;
  primary: ZTButtonProps;
  secondary?: ZTButtonProps;
}

/** The frame of the dialogs about an MPIN or security questions. */
export const MpinDialog = ({
  isVisible = false,
  isQuestion = false,
  subtitle,
  popUpName,
  screenName,
  onClose,
  isClosedBeside = false,
  ...content
}: MpinDialogProps) => {
  const { primaryBase, negativeBase } = useTheme();
  useEffect(() => {
    if (!isVisible) return;
    const timestamp = String(Math.trunc(getCurrentTime()));
    view_popup({ parameters: { timestamp, popup_name: popUpName, current_screen_name: screenName } });
  }, [isVisible, popUpName, screenName]);

  if (!isVisible) return null;
  return (
    <Dialog
      {...content}
      picture={
        <FAIcon
          icon={isQuestion ? iconNames.CIRCLE_QUESTION : iconNames.CIRCLE_EXCLAMATION}
          size={52}
          color={isQuestion ? primaryBase : negativeBase}
        />
      }
      message={subtitle || undefined}
      onCloseModal={isClosedBeside && onClose}
      onRequestClose={onClose}
    />
  );
};

/** Returns the `onPress` of a button in the dialog. It reports the press under `name`, and then runs the action. */
export const reportedPress =
  (popup_name: string, current_screen_name: string) => (name: string, action?: (name: string) => void) => () => {
    click_popup_button({ parameters: { 'Button Name': name, popup_name, current_screen_name } });
    action?.(name);
  };
