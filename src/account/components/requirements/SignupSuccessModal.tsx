import { click_popup_button } from '@/analytics/events/popups';
import { timeOnScreen } from '@/analytics/screenHistory';
import { getStorePhoto } from '@/auth/state/signInMarks';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { appStrings } from '@/core/appStrings';
import { useStoredRecord } from '@/core/keyValueStore';
import { requirementTexts as texts } from '@/profile/requirementTexts';
import { missingSteps } from '@/profile/rules/completion';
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
  const store = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const missing = missingSteps({ store, photo: getStorePhoto(), gstin: '' });
  return (
    <Dialog
      isVisible={showModal}
      onCloseModal={null}
      onRequestClose={() => setShowModal(false)}
      picture={<ZTIcons icon={illustrationNames.SUCCESS} />}
      title={texts.ACCOUNT_CREATED}
      message={
        missing.length
          ? texts.NEEDED_TO_ORDER(missing.map(({ heading }) => heading.toLowerCase()))
          : texts.ZENTARO_SIGNUP_SUCCESS_SUBHEADER
      }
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
