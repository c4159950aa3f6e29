import { click_popup_button } from '@/analytics/events/popups';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { testIds } from '@/checkout/testIds';
import { popUpNames, useCases } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface SubmitDetailsConfirmationModalProps {
  showCompleteRequirementsModal: boolean;
  setShowModal: (isShown: false) => void;
  navigateToCompleteProfile: () => void;
  screenName: string;
}

/** Asks the owner for the store's missing details, which are needed for an order. */
export const SubmitDetailsConfirmationModal = ({
  showCompleteRequirementsModal,
  setShowModal,
  navigateToCompleteProfile,
  screenName,
}: SubmitDetailsConfirmationModalProps) => {
  useViewPopup(showCompleteRequirementsModal, () => ({
    popup_name: popUpNames.SUBMIT_TO_UNLOCK,
    session_id: envConfig.APP_TIME_START,
    use_case: useCases.Ordering,
    current_screen_name: screenName,
  }));
  const close = (button_name: string) => {
    click_popup_button({
      parameters: { current_screen_name: screenName, popup_name: popUpNames.SUBMIT_TO_UNLOCK, button_name },
    });
    setShowModal(false);
  };
  return (
    <Dialog
      isDark
      isVisible={showCompleteRequirementsModal}
      onCloseModal={null}
      onRequestClose={() => setShowModal(false)}
      width="90%"
      picture={<ZTIcons icon={illustrationNames.UNLOCK} />}
      title={texts.COMPLETE_DETAILS_MODAL_HEADER}
      message={texts.COMPLETE_DETAILS_MODAL_SUBHEADER}
      primary={{
        label: texts.UPGRADE_ACCOUNT,
        onPress: () => {
          close(ButtonNames.COMPLETE_REQUIREMENTS);
          navigateToCompleteProfile();
        },
        buttonTestID: `${testIds.COMPLETE_REQUIREMENTS}-btn`,
      }}
      secondary={{ label: appStrings.CANCEL, onPress: () => close(ButtonNames.Cancel) }}
      testID={testIds.COMPLETE_REQUIREMENTS}
    />
  );
};
