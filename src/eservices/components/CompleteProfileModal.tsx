import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { tapTexts as texts } from '@/eservices/tapTexts';
import { getProfileStatus } from '@/profile/rules/storeProfileUpgradeHelpers';
import { upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';

interface CompleteProfileModalProps {
  showProfileModal: boolean;
  setShowProfileModal: (isShown: boolean) => void;
  /** Despite its name, this is the use case that events report. */
  category?: string;
  /** Runs on a press of the main button while the profile is incomplete. */
  onPressPrimary?: () => void;
  primaryCTALabel?: string;
  showCancelButton?: boolean;
  source?: string;
}

/** Asks the owner to complete the store's profile, because a store needs a complete profile to sell services. */
export const CompleteProfileModal = ({
  showProfileModal,
  setShowProfileModal,
  category: use_case,
  onPressPrimary,
  primaryCTALabel,
  showCancelButton = true,
  source,
}: CompleteProfileModalProps) => {
  const { name: state } = useSelector(upgradeProfileSlice.selectors.tier);
  const isIncomplete = getProfileStatus(source);

  useEffect(() => {
    if (!showProfileModal) return;
    const popup_name = isIncomplete ? popUpNames.SUBMIT_TO_UNLOCK : popUpNames.FEATURE_ENABLEMENT_LOADING;
    view_popup({ parameters: { popup_name, use_case, state, current_screen_name: screenHistory().currentScreen } });
  }, [showProfileModal, use_case, isIncomplete, state]);

  const tellPressed = (button_name: string) => {
    const { currentScreen: current_screen_name } = screenHistory();
    const popup_name = popUpNames.SUBMIT_TO_UNLOCK;
    click_popup_button({ parameters: { popup_name, use_case, button_name, current_screen_name } });
  };
  const goOn = () => {
    setShowProfileModal(false);
    if (!isIncomplete || !onPressPrimary) return;
    tellPressed(ButtonNames.SUBMIT_REQUIREMENTS);
    onPressPrimary();
  };
  const cancel = () => {
    setShowProfileModal(false);
    tellPressed(ButtonNames.CANCEL_SMALL);
  };
  const icon = isIncomplete ? illustrationNames.UNLOCK : illustrationNames.PROCESSING;
  return (
    <Dialog
      isVisible={showProfileModal}
      onCloseModal={cancel}
      picture={<ZTIcons icon={icon} />}
      title={isIncomplete ? texts.COMPLETE_PROFILE : texts.PROFILE_PROCESSING}
      message={isIncomplete ? texts.COMPLETE_PROFILE_MESSAGE : texts.PROFILE_PROCESSING_MESSAGE}
      primary={{
        label: primaryCTALabel || (isIncomplete ? texts.SUBMIT_REQUIREMENTS : appStrings.OK),
        onPress: goOn,
      }}
      secondary={isIncomplete && showCancelButton ? { label: appStrings.CANCEL, onPress: cancel } : undefined}
    />
  );
};
