import { popupButtonNames } from '@/analytics/popupButtonNames';
import { screenHistory } from '@/analytics/screenHistory';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';
import { useViewPopup } from './useViewPopup';

interface ItemOutOfStockModalProps {
  visible?: boolean;
  message?: string;
  productId?: string;
  onCloseModal: () => void;
}

export const ItemOutOfStockModal = ({
  visible = false,
  message = modalTexts.OUT_OF_STOCK_ANG_ITEM,
  productId = '',
  onCloseModal,
}: ItemOutOfStockModalProps) => {
  useViewPopup(visible, () => ({
    popup_name: 'ItemOutOfStockModal',
    OOS_product_id: productId,
    current_screen_name: screenHistory().currentScreen,
  }));
  return (
    <Dialog
      isVisible={visible}
      onCloseModal={null}
      onRequestClose={onCloseModal}
      width="90%"
      title={`${modalTexts.SORRY}!`}
      message={message}
      primary={{ label: popupButtonNames.Continue, onPress: onCloseModal }}
    />
  );
};
