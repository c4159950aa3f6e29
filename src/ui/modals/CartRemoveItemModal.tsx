import { click_popup_button } from '@/analytics/events/popups';
import { popupButtonNames } from '@/analytics/popupButtonNames';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { CartProductEntry } from '@/contract/records/cart';
import { withWholeSizes } from '@/core/values/textHelpers';
import { ZTRemoveItem } from '@/ui/illustrations/ZTRemoveItem';
import { Ask } from './Ask';
import { modalTexts } from './texts';
import { useViewPopup } from './useViewPopup';

interface CartRemoveItemModalProps {
  cartProduct: Pick<Partial<CartProductEntry>, 'quantity'> & Pick<CartProductEntry, 'productInfo'>;
  onConfirmRemove?: () => void;
  onCancelRemove?: () => void;
  currentScreenName?: string;
}

const popup_name = popUpNames.RemoveItemPopup;

/** Asks whether to remove a product from the cart. The caller removes the dialog to close it. */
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
    <Ask
      picture={<ZTRemoveItem />}
      question={modalTexts.ITEM_IN_CART_SUB_TITLE}
      message={`${withWholeSizes(productInfo.trade_name || productInfo.display_name, productInfo.size)}\n(${amount})`}
      yes={{
        label: popupButtonNames.Tanggalin_ang_Item,
        onPress: press(ButtonNames.RemoveItem, onConfirmRemove),
      }}
      onNo={press(ButtonNames.CancelRemoveItem, onCancelRemove)}
    />
  );
};
