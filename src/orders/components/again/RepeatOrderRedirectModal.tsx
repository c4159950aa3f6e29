import { click_popup_button } from '@/analytics/events/popups';
import { popupButtonNames } from '@/analytics/popupButtonNames';
import { appStrings } from '@/core/appStrings';
import { isNuro } from '@/core/settings/editions';
import { againTexts as texts } from '@/orders/againTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface RepeatOrderRedirectModalProps {
  onCloseModal: () => void;
  /** Leaves the screen without adding the products. */
  redirect: () => void;
  screenName: string;
}

/** Asks the owner whether to leave, because the chosen products aren't in the cart yet. */
export const RepeatOrderRedirectModal = ({ onCloseModal, redirect, screenName }: RepeatOrderRedirectModalProps) => {
  const popup = { popup_name: 'RepeatOrderRedirectionModal', current_screen_name: screenName };
  useViewPopup(true, () => popup);
  const tellPressed = (popup_button_type: 'Primary' | 'Secondary') =>
    click_popup_button({ parameters: { ...popup, popup_button_type } });
  return (
    <Dialog
      isDark
      onCloseModal={onCloseModal}
      picture={<ZTIcons icon={illustrationNames.INFO} />}
      title={isNuro() ? undefined : texts.HINDI_PA_NA_ADD_TO_CART_ANG_ITEMS}
      message={texts.SURE_THAT_ITEMS_NOT_ADDED_TO_CART}
      primary={{
        label: popupButtonNames.Huwag_na_i_add_to_cart_ang_tems,
        onPress: () => {
          tellPressed('Primary');
          redirect();
        },
      }}
      secondary={{
        label: appStrings.GO_BACK_SMALL,
        onPress: () => {
          onCloseModal();
          tellPressed('Secondary');
        },
      }}
      testID="repeat-order-redirect-modal"
    />
  );
};
