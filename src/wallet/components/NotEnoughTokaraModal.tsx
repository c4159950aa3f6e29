import { click_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { isNuro } from '@/core/settings/editions';
import { useRecheckedCoins } from '@/profile/requests/useLoadedCoins';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';
import { texts } from '@/wallet/texts';
import { openWallet } from './openWallet';

interface NotEnoughTokaraModalProps {
  screenName?: string;
  showModal?: boolean;
  /** Runs after a press on either button. */
  handleClose?: () => void;
}

/**
 * Tells the owner that a purchase costs more coins than the store has. Builds without a wallet don't offer a top-up.
 */
export const NotEnoughTokaraModal = ({
  screenName = '',
  showModal = false,
  handleClose,
}: NotEnoughTokaraModalProps) => {
  useRecheckedCoins(showModal, handleClose);
  useViewPopup(showModal, () => ({
    current_screen_name: screenName,
    popup_name: popUpNames.NOT_ENOUGH_WALLET_BALANCE,
  }));
  const leave = (button_name: string) => {
    click_button({ parameters: { button_name, current_screen_name: screenName } });
    handleClose?.();
  };
  const cancel = () => leave(ButtonNames.Cancel);
  const hasWallet = !isNuro();
  return (
    <Dialog
      isVisible={showModal}
      onCloseModal={null}
      onRequestClose={cancel}
      picture={hasWallet && <ZTIcons icon={illustrationNames.BRI_VO_WALLET} />}
      title={texts.NOT_ENOUGH_TOKARA}
      message={texts.NOT_ENOUGH_TOKARA_DESCRIPTION}
      primary={
        hasWallet
          ? {
              label: appStrings.TOP_UP,
              onPress: () => {
                leave(ButtonNames.TOP_UP_WALLET);
                openWallet();
              },
            }
          : undefined
      }
      secondary={{ label: appStrings.NOT_NOW, onPress: cancel }}
    />
  );
};
