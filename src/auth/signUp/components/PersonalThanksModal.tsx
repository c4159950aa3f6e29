import { useEffect, useRef } from 'react';
import { screenHistory, view_screen } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { signUpFormOptions } from '@/auth/signUp/rules/signUpFormOptions';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { SignUpModal } from './SignUpModal';

interface PersonalThanksModalProps {
  showNonServiceableModal?: boolean;
  setShowNonServiceableModal: (isShown: boolean) => void;
  /** In seconds. */
  startTime?: number;
  isCompleteStoreProfile?: boolean;
}

const screenName = screenNames.SignUpFlow.StoreFormatDisplay;
const { title, subTitle, note } = signUpFormOptions.nonServiceable;

/** Thanks an owner whose kind of business isn't served yet. */
export const PersonalThanksModal = ({
  showNonServiceableModal = false,
  setShowNonServiceableModal,
  startTime = getCurrentTime(),
  isCompleteStoreProfile = false,
}: PersonalThanksModalProps) => {
  const isTimed = useRef(false);

  useEffect(() => {
    if (!showNonServiceableModal) return;
    if (!isTimed.current) {
      isTimed.current = true;
      callTTIEvent({
        componentName: ttiComponentNames.SIGN_UP_ACTIVITY.PersonalThanksModal,
        current_screen_name: screenName,
        previousScreenName: screenHistory().previousScreen,
        startTime,
      });
    }
    const name = isCompleteStoreProfile ? screenNames.NoBusinessUnserviceable : screenNames.BusinessTypeUnserviceable;
    view_screen({ parameters: { current_screen_name: name }, screenName: name });
  }, [showNonServiceableModal]);

  const content = isCompleteStoreProfile
    ? {
        title: appStrings.ESERVE_UNSERVICEABLE_TITLE,
        subtitle: texts.UNSERVICEABLE_STORE_TYPE_SUB_TITLE,
        eserveUnserviceable: true,
        showRightArrowIcon: true,
      }
    : { title, subtitle: subTitle, note, isNonServiceable: true };
  return (
    <SignUpModal
      {...content}
      isVisible={showNonServiceableModal}
      setVisibility={setShowNonServiceableModal}
      screenName={screenName}
    />
  );
};
