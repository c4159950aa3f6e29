import { close_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { texts } from '@/catalog/stockTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';
import { ZTOutOfStock } from '@/ui/illustrations/ZTOutOfStock';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface SubscriptionEducationModalProps {
  isVisible?: boolean;
  /** Closes the dialog. It is called with a function, like the setter of `useState`. */
  setShowSubscribedModal?: (update: (isShown: boolean) => boolean) => void;
}

const popUpName = popUpNames.StandByTovraniPopUp;

/** Explains the button with which the owner asks to be told when a product is back. */
export const SubscriptionEducationModal = ({
  isVisible = false,
  setShowSubscribedModal,
}: SubscriptionEducationModalProps) => {
  useViewPopup(isVisible, () => ({ popUpName, current_screen_name: screenHistory().currentScreen }));
  const close = () => {
    close_popup({ parameters: { 'pop Up Name': popUpName, current_screen_name: screenHistory().currentScreen } });
    setShowSubscribedModal?.((isShown) => !isShown);
  };
  return (
    <Dialog
      isVisible={isVisible}
      onCloseModal={close}
      picture={<ZTOutOfStock />}
      title={texts.WAIT_KA_LANG_TOVRANI}
      message={texts.NOTIFY_ME_SUB_TITLE}
      primary={{ label: appStrings.OK, onPress: close }}
    />
  );
};
