import { popupButtonNames } from '@/analytics/popupButtonNames';
import { dialogTexts as texts } from '@/cart/dialogTexts';
import { appStrings } from '@/core/appStrings';
import { withWholeSizes } from '@/core/values/textHelpers';
import { Dialog } from '@/ui/modals/Dialog';
import { useSmallOrangeButton } from './useSmallOrangeButton';

interface RemoveInCartModalProps {
  title: string;
  clearCartAction: () => void;
  onCloseModal: () => void;
}

export const RemoveInCartModal = ({ title, clearCartAction, onCloseModal }: RemoveInCartModalProps) => (
  <Dialog
    isDark
    animationType="fade"
    onCloseModal={null}
    onRequestClose={onCloseModal}
    title={withWholeSizes(title)}
    message={texts.SURE_TO_DELETE_THIS_ITEM}
    primary={{ label: popupButtonNames.Tanggalin_ang_Item, onPress: clearCartAction, ...useSmallOrangeButton() }}
    secondary={{ label: appStrings.CANCEL, onPress: onCloseModal, textStyles: { textDecorationLine: 'underline' } }}
  />
);
