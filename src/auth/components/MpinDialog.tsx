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
  /** The phone's back button: it takes the dialog away, and does no more. */
  onClose: () => void;
  /** So does a press beside the dialog. */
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

/** Gives what a button of the dialog does: it reports its press under `name` first, and hands it on. */
export const reportedPress =
  (popup_name: string, current_screen_name: string) => (name: string, action?: (name: string) => void) => () => {
    click_popup_button({ parameters: { 'Button Name': name, popup_name, current_screen_name } });
    action?.(name);
  };
