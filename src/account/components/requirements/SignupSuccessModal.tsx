import { click_popup_button } from '@/analytics/events/popups';
import { timeOnScreen } from '@/analytics/screenHistory';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { requirementTexts as texts } from '@/profile/requirementTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface SignupSuccessModalProps {
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  screenName: string;
}

export const SignupSuccessModal = ({ showModal, setShowModal, screenName }: SignupSuccessModalProps) => {
  useViewPopup(showModal, () => ({
    popup_name: popUpNames.ACCOUNT_CREATED,
    time_spent: timeOnScreen(),
    current_screen_name: screenName,
  }));
  return (
    <Dialog
      isVisible={showModal}
      onCloseModal={null}
      onRequestClose={() => setShowModal(false)}
      picture={<ZTIcons icon={illustrationNames.SUCCESS} />}
      title={texts.ACCOUNT_CREATED}
      message={texts.ZENTARO_SIGNUP_SUCCESS_SUBHEADER}
      primary={{
        label: appStrings.CONTINUE,
        onPress: () => {
          click_popup_button({ parameters: { button_name: ButtonNames.CONTINUE, current_screen_name: screenName } });
          setShowModal(false);
        },
        buttonTestID: 'account-created-btn',
      }}
    />
  );
};
