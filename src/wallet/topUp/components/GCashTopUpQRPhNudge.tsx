import { click_popup_button, close_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { read } from '@/core/state/store';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';
import { handleQRPHNavigation } from '@/wallet/components/handleQRPHNavigation';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface GCashTopUpQRPhNudgeProps {
  showModal?: boolean;
  setShowModal: (isShown: boolean) => void;
  screenName: string;
  onClosePopUp: () => void;
}

const popup_name = popUpNames.QRPPH_OVER_GCASH;

/** Offers the store's own QR code to an owner who wants to top up by GCash. A top-up by QR code costs no fee. */
export const GCashTopUpQRPhNudge = ({
  showModal = true,
  setShowModal,
  screenName,
  onClosePopUp,
}: GCashTopUpQRPhNudgeProps) => {
  const parameters = { popup_name, current_screen_name: screenName };
  useViewPopup(showModal, () => parameters);
  const press = (button_name: string) => click_popup_button({ parameters: { ...parameters, button_name } });
  return (
    <Dialog
      isVisible={showModal}
      onCloseModal={() => {
        close_popup({ parameters });
        onClosePopUp();
      }}
      picture={<ZTIcons icon={illustrationNames.PHOTO_QR} />}
      title={texts.USE_QRPH_GCASH_TOP_UP_HEADING}
      message={texts.USE_QRPH_GCASH_TOP_UP_SUBHEADING}
      primary={{
        label: texts.TOP_UP_VIA_QRPH,
        onPress: () => {
          press(ButtonNames.TOP_UP_VIA_QRPH);
          setShowModal(false);
          const { qrStatus: status } = read(qrphDataSlice.selectors.all);
          handleQRPHNavigation({ screenName, status, isTopUpFlow: true });
        },
      }}
      secondary={{
        label: texts.CONTINUE_WITH_GCASH,
        onPress: () => {
          press(ButtonNames.Cancel);
          onClosePopUp();
        },
      }}
    />
  );
};
