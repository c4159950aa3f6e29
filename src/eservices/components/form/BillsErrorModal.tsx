import { click_popup_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';
import { useTheme } from '@/ui/theme/themeContext';

interface BillsErrorModalProps {
  title?: string;
  message?: string;
  onTryAgainClicked: () => void;
  screenName?: string;
  provider?: string;
  /** More parameters for the events of this dialog. */
  popUpParams?: object;
}

const popup_name = popUpNames.PayBillsErrorPopup;

/** Explains why the bill can't be paid with the details that the owner entered. */
export const BillsErrorModal = ({
  title,
  message: reason,
  onTryAgainClicked,
  screenName: current_screen_name = '',
  provider,
  popUpParams,
}: BillsErrorModalProps) => {
  const theme = useTheme();
  const message = reason || envConfig.DEFAULT_ERROR_MESSAGE;
  useViewPopup(true, () => ({ popup_name, description: message, current_screen_name, ...popUpParams }));
  const press = () => {
    onTryAgainClicked();
    const about = { popup_name, reason: message, provider, current_screen_name, ...popUpParams };
    click_popup_button({
      parameters: { ...about, button_name: ButtonNames.TRY_AGAIN, popup_button_type: ButtonNames.PRIMARY },
    });
  };
  return (
    <Dialog
      onCloseModal={onTryAgainClicked}
      picture={<FAIcon icon={iconNames.CIRCLE_XMARK} size={60} color={theme.negativeBase} />}
      title={title || envConfig.DEFAULT_ERROR_TITLE}
      message={message}
      primary={{ label: appStrings.TRY_AGAIN, onPress: press, buttonTestID: 'bill-error-btn' }}
    />
  );
};
