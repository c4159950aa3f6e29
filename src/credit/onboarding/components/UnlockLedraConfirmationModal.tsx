import { click_popup_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { onboardingTexts as texts } from '@/credit/onboardingTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface UnlockLedraConfirmationModalProps {
  showCompleteRequirementsModal: boolean;
  setShowModal: (isShown: boolean) => void;
}

const popup_name = popUpNames.LOCKED_FEATURE_SCREEN;

/** Tells the owner that store credit needs more details from them. */
export const UnlockLedraConfirmationModal = ({
  showCompleteRequirementsModal,
  setShowModal,
}: UnlockLedraConfirmationModalProps) => {
  useViewPopup(showCompleteRequirementsModal, () => ({ popup_name, session_id: envConfig.APP_TIME_START }));
  const report = (button_name: string) =>
    click_popup_button({ parameters: { current_screen_name: popup_name, button_name } });
  const complete = () => {
    report(ButtonNames.COMPLETE_REQUIREMENTS);
    keyValueStore.set(storageKeys.LEDRA_ON_BOARDING, true);
    setShowModal(false);
    navigate('LedraUpgradeProfile', { isLedraFlow: true });
  };
  const cancel = () => {
    report(ButtonNames.Cancel);
    setShowModal(false);
  };
  return (
    <Dialog
      isDark
      isVisible={showCompleteRequirementsModal}
      onRequestClose={cancel}
      picture={<ZTIcons icon={illustrationNames.UNLOCK} />}
      title={texts.COMLETE_REQUIREMENTS_LEDRA_HEADER}
      message={texts.COMLETE_REQUIREMENTS_LEDRA_SUBHEADER}
      primary={{
        label: texts.COMPLETE_REQUIREMENTS,
        onPress: complete,
        buttonTestID: 'ledra-complete-requirements-btn',
      }}
      secondary={{ label: appStrings.CANCEL, onPress: cancel }}
      testID="ledra-requirements"
    />
  );
};
