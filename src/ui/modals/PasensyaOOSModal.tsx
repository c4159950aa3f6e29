import { click_popup_button, close_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTOutOfStock } from '@/ui/illustrations/ZTOutOfStock';
import { useTheme } from '@/ui/theme/themeContext';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';
import { useViewPopup } from './useViewPopup';

interface PasensyaOOSModalProps {
  visible?: boolean;
  productId?: string;
  screenName?: string;
  /** Called if the owner wants a message when the product is back in stock. The caller then has to hide the dialog. */
  subscribeProduct?: (isSubscribed: boolean, productId: string) => void;
  onCloseModal: () => void;
}

const popupName = popUpNames.PasensyaNaTovraniPopUp;

/** Says that a product is out of stock, and offers a message when it is back. */
export const PasensyaOOSModal = ({
  visible = false,
  productId = '',
  screenName = '',
  subscribeProduct,
  onCloseModal,
}: PasensyaOOSModalProps) => {
  const theme = useTheme();
  useViewPopup(visible, () => ({
    popup_name: popupName,
    product_id: productId,
    current_screen_name: screenName || screenHistory().currentScreen,
  }));

  const press = (parameters: object, action: () => void) => () => {
    click_popup_button({ parameters: { ...parameters, current_screen_name: screenName } });
    close_popup({ parameters: { 'popUp Name': popupName, current_screen_name: screenName } });
    action();
  };

  return (
    <Dialog
      isVisible={visible}
      onCloseModal={onCloseModal}
      picture={<ZTOutOfStock />}
      title={modalTexts.SANA_ALL_BUMABALIK}
      message={modalTexts.NAGRERESTOCK_NA_KAMI_NITO}
      primary={{
        label: appStrings.MESSAGE_ME,
        iconComponent: <FAIcon icon={iconNames.MESSAGES} size={20} color={theme.colorBGTextHigh} />,
        onPress: press({ 'Button Name': ButtonNames.NOTIFY_ME_BUTTON, product_id: productId }, () =>
          subscribeProduct?.(true, productId),
        ),
      }}
      secondary={{
        label: appStrings.CLOSE,
        onPress: press({ 'button Name': ButtonNames.DISMISS_BUTTON }, onCloseModal),
      }}
    />
  );
};
