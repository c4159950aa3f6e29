import { appStrings } from '@/core/appStrings';
import { cardTexts as texts } from '@/credit/cardTexts';
import { Dialog } from '@/ui/modals/Dialog';

interface LedraNotAvailableModalProps {
  showTopUpModal: boolean;
  setShowTopUpModal: (isShown: boolean) => void;
}

/** Tells the owner that store credit can't pay for what this screen sells. */
export const LedraNotAvailableModal = ({ showTopUpModal, setShowTopUpModal }: LedraNotAvailableModalProps) => {
  const close = () => setShowTopUpModal(false);
  return (
    <Dialog
      isVisible={showTopUpModal}
      onCloseModal={close}
      title={texts.Ledra_MODAL_HEADER}
      message={texts.Ledra_MODAL_SUB_HEADER}
      primary={{ label: appStrings.OK, onPress: close }}
    />
  );
};
