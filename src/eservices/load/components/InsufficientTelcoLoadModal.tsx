import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { loadTexts as texts } from '@/eservices/load/texts';
import { useRecheckedCoins } from '@/profile/requests/useLoadedCoins';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface InsufficientTelcoLoadModalProps {
  isVisible: boolean;
  mainButtonClick?: () => void;
  secondaryButtonClick: () => void;
}

/** Tells the owner that the store has too few coins for a WiFi code. Despite its name, it is not for load. */
export const InsufficientTelcoLoadModal = ({
  isVisible,
  mainButtonClick,
  secondaryButtonClick,
}: InsufficientTelcoLoadModalProps) => {
  useRecheckedCoins(isVisible, secondaryButtonClick);
  useViewPopup(isVisible, () => ({
    popup_name: popUpNames.INSUFFICIENT_WALLET_LD,
    current_screen_name: screenNames.SelectTelcoSKUActivity,
  }));
  return (
    <Dialog
      isVisible={isVisible}
      width="90%"
      onCloseModal={secondaryButtonClick}
      title={texts.INSUFFICIENT_BALANCE}
      message={texts.PIMORAS_ARE_NOT_ENOUGH}
      primary={{ label: texts.CHOOSE_ANOTHER, onPress: mainButtonClick }}
      secondary={{ label: appStrings.CANCEL, onPress: secondaryButtonClick }}
    />
  );
};
