import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { useRecheckedCoins } from '@/profile/requests/useLoadedCoins';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { texts } from '@/wallet/texts';
import { openTopUp } from './openTopUp';

interface WalletTopUpModalProps {
  showTopUpModal: boolean;
  setShowTopUpModal: (isShown: boolean) => void;
  /** What the owner wants to pay for. Events contain it. */
  category?: string;
}

const popup_name = popUpNames.INSUFFICIENT_WALLET_LD;

/** Tells the owner that they need more coins to continue. */
export const WalletTopUpModal = ({ showTopUpModal, setShowTopUpModal, category }: WalletTopUpModalProps) => {
  const current_screen_name = useSelector(screensHistorySlice.selectors.currentScreen);
  useRecheckedCoins(showTopUpModal, () => setShowTopUpModal(false));
  useEffect(() => {
    view_popup({ parameters: { popup_name, use_case: category, current_screen_name } });
  }, [category, current_screen_name]);

  const leave = (button_name: string) => {
    setShowTopUpModal(false);
    click_popup_button({ parameters: { popup_name, button_name } });
  };
  const cancel = () => leave(ButtonNames.Cancel);
  return (
    <Dialog
      isVisible={showTopUpModal}
      onCloseModal={cancel}
      picture={<ZTIcons icon={illustrationNames.BRIVO_WALLET_INSUFFICIENT} />}
      title={texts.TOP_UP_TO_CONTINUE}
      message={texts.NOT_ENOUGH_BALANCE}
      primary={{
        label: texts.TOP_UP_NOW,
        onPress: () => {
          leave(ButtonNames.TOP_UP);
          openTopUp();
        },
      }}
      secondary={{ label: appStrings.NOT_NOW, onPress: cancel }}
    />
  );
};
