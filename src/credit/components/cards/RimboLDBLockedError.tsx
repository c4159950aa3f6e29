import { click_popup_button } from '@/analytics/events/popups';
import { timeOnScreen } from '@/analytics/screenHistory';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { cardTexts as texts } from '@/credit/cardTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface RimboLDBLockedErrorProps {
  isVisible: boolean;
  screenName: string;
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton: () => void;
}

const popup_name = popUpNames.RIMBO_BLOCKED;

/** Tells the owner to pay their bills before they take another cash loan. */
export const RimboLDBLockedError = ({
  isVisible,
  screenName,
  onPressPrimaryButton,
  onPressSecondaryButton,
}: RimboLDBLockedErrorProps) => {
  useViewPopup(isVisible, () => ({
    popup_name,
    current_screen_name: screenName,
    time_spent: timeOnScreen(),
  }));
  const press = (button_name: string, act?: () => void) => () => {
    click_popup_button({ parameters: { button_name, popup_name, current_screen_name: screenName } });
    act?.();
  };
  return (
    <Dialog
      isVisible={isVisible}
      animationType="fade"
      onCloseModal={onPressSecondaryButton}
      picture={<ZTIcons icon={illustrationNames.INFO} />}
      title={texts.BAYARAN_MUNA_ANG_LEDRA}
      message={texts.HINDI_KA_MAKAKAAVAIL_NG_RIMBO}
      primary={{
        label: texts.PAY_LEDRA_BILL,
        onPress: press(ButtonNames.MODAL_PAY_LEDRA_BILL, onPressPrimaryButton),
      }}
      secondary={{ label: appStrings.NOT_NOW, onPress: press(ButtonNames.Cancel, onPressSecondaryButton) }}
    />
  );
};
