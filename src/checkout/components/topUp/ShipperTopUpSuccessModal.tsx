import { useEffect } from 'react';
import { click_popup_button, close_popup, view_popup } from '@/analytics/events/popups';
import { topUpTexts as texts } from '@/checkout/topUpTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Dialog } from '@/ui/modals/Dialog';
import { useTheme } from '@/ui/theme/themeContext';

interface ShipperTopUpSuccessModalProps {
  isSuccess?: boolean;
  /** True if no answer came. Then the request may have succeeded or failed. */
  isNotKnown?: boolean;
  onCloseModal?: () => void;
  /** Sends the request again. */
  onRequestTopUp: () => void;
  screenName?: string;
}

/** Tells the owner whether their request to buy coins from the rider has succeeded. */
export const ShipperTopUpSuccessModal = ({
  isSuccess = false,
  isNotKnown = false,
  onCloseModal,
  onRequestTopUp,
  screenName = '',
}: ShipperTopUpSuccessModalProps) => {
  const theme = useTheme();
  const popup_name = isSuccess ? popUpNames.SuccessTopUp : popUpNames.FailedTopUp;
  const parameters = { popup_name, current_screen_name: screenName };
  useEffect(() => {
    view_popup({ parameters });
  }, [popup_name]);

  const close = () => {
    close_popup({ parameters });
    onCloseModal?.();
  };
  const tryAgain = () => {
    click_popup_button({
      parameters: {
        'Button name': ButtonNames.SHIPPER_TOP_UP.TRY_AGAIN,
        'Pop Up Name': popup_name,
        current_screen_name: screenName,
      },
    });
    onRequestTopUp();
  };

  const words = () => {
    if (isSuccess) return [texts.SHIPPER_TOP_SUCCESS_HEADER, texts.SHIPPER_TOP_SUCCESS_POP_UP];
    if (isNotKnown) return [texts.SHIPPER_TOP_UNKNOWN_HEADER, texts.SHIPPER_TOP_UNKNOWN_POP_UP];
    return [texts.SHIPPER_TOP_FAILURE_HEADER, texts.SHIPPER_TOP_FAILURE_POP_UP];
  };
  const picture = () => {
    if (isSuccess) return { icon: iconNames.CIRCLE_CHECK, color: theme.accentText };
    if (isNotKnown) return { icon: iconNames.CLOCK, color: theme.warningText };
    return { icon: iconNames.CIRCLE_XMARK, color: theme.errorText };
  };
  const [title, message] = words();
  return (
    <Dialog
      isDark
      isVisible
      onCloseModal={close}
      picture={<FAIcon {...picture()} size={56} />}
      title={title}
      message={message}
      primary={
        isSuccess ? { label: appStrings.CLOSE, onPress: close } : { label: appStrings.TRY_AGAIN, onPress: tryAgain }
      }
      secondary={isSuccess ? undefined : { label: texts.SA_SUSUNOD_NA_LANG, onPress: close }}
    />
  );
};
