import { click_popup_button } from '@/analytics/events/popups';
import { popupButtonNames } from '@/analytics/popupButtonNames';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { CartProductEntry } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { withWholeSizes } from '@/core/values/textHelpers';
import { ZTRemoveItem } from '@/ui/illustrations/ZTRemoveItem';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';
import { useViewPopup } from './useViewPopup';

interface CartRemoveItemModalProps {
  cartProduct: Pick<Partial<CartProductEntry>, 'quantity'> & Pick<CartProductEntry, 'productInfo'>;
  onConfirmRemove?: () => void;
  onCancelRemove?: () => void;
  currentScreenName?: string;
}

const popup_name = popUpNames.RemoveItemPopup;

/** Asks whether a product is to leave the cart, for as long as it is drawn. */
export const CartRemoveItemModal = ({
  cartProduct: { quantity, productInfo },
  onConfirmRemove,
  onCancelRemove,
  currentScreenName = '',
}: CartRemoveItemModalProps) => {
  useViewPopup(true, () => ({ 'Popup Name': popup_name, current_screen_name: currentScreenName }));

  const amount = [quantity || 1, productInfo.format].filter(Boolean).join(' ');
  const press = (button_name: string, action?: () => void) => () => {
    action?.();
    click_popup_button({ parameters: { popup_name, button_name, current_screen_name: currentScreenName } });
  };

  return (
    <Dialog
      isDark
      onCloseModal={null}
      picture={<ZTRemoveItem />}
      title={modalTexts.ITEM_IN_CART_SUB_TITLE}
      message={`${withWholeSizes(productInfo.trade_name || productInfo.display_name)}\n(${amount})`}
      primary={{
        label: popupButtonNames.Tanggalin_ang_Item,
        onPress: press(ButtonNames.RemoveItem, onConfirmRemove),
      }}
      secondary={{ label: appStrings.CANCEL, onPress: press(ButtonNames.CancelRemoveItem, onCancelRemove) }}
    />
  );
};
