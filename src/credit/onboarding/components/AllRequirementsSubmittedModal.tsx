import { useEffect } from 'react';
import { click_button } from '@/analytics/events/popups';
import { screenHistory, timeOnScreen, view_screen } from '@/analytics/screenHistory';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { onboardingTexts as texts } from '@/credit/onboardingTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';

interface AllRequirementsSubmittedModalProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

const current_screen_name = screenNames.REVIEW_LEDRA_APPLICATION;

/** Tells the owner that they have sent everything for store credit, and that some of it is still being checked. */
export const AllRequirementsSubmittedModal = ({ isVisible, setIsVisible }: AllRequirementsSubmittedModalProps) => {
  useEffect(() => {
    if (!isVisible) return;
    view_screen({
      screenName: current_screen_name,
      parameters: {
        button_name: ButtonNames.REVIEW_LEDRA_APPLICATION,
        current_screen_name,
        previous_screen: screenHistory().currentScreen,
        time_spent: timeOnScreen(),
      },
    });
  }, [isVisible]);
  const leave = (button_name: string) => {
    setIsVisible(false);
    click_button({ parameters: { button_name, current_screen_name } });
  };
  return (
    <Dialog
      isDark
      isVisible={isVisible}
      onRequestClose={() => leave(ButtonNames.CLOSE)}
      picture={<ZTIcons icon={illustrationNames.PENDING} />}
      title={texts.LEDRA_REQUIREMENTS_SUBMITTED_HEADER}
      message={texts.LEDRA_REQUIREMENTS_SUBMITTED_SUBHEADER}
      primary={{
        label: texts.REVIEW_APPLICATION,
        onPress: () => {
          leave(ButtonNames.REVIEW_LEDRA_APPLICATION);
          navigate('LedraUpgradeProfile', { isLedraFlow: true });
        },
      }}
      secondary={{ label: appStrings.CLOSE, onPress: () => leave(ButtonNames.CLOSE) }}
      testID="ledra-review"
    />
  );
};
