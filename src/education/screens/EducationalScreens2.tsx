import { useRef } from 'react';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { startMerchantSelectionTTIs } from '@/catalog/components/merchants/openMerchants';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { read } from '@/core/state/store';
import { IntroductionFrame } from '@/education/components/IntroductionFrame';
import { IntroductionRow } from '@/education/components/IntroductionRow';
import { resetEducationalFlags } from '@/education/components/resetEducationalFlags';
import { useLeaveByBack } from '@/education/components/useLeaveByBack';
import { onboardingContent } from '@/education/rules/onboardingContent';
import { isSurveyDrawn } from '@/education/rules/survey';
import { authScreenTestIds } from '@/education/testIds';
import { texts } from '@/education/texts';
import { customListSlice } from '@/marketing/state/customListSlice';
import { IconDisc } from '@/ui/components/IconDisc';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.EducationalActivity2;
const testIds = authScreenTestIds.EDUCATION_2_SCREEN;

/** Shows a new owner how ordering works, and opens the app. */
const EducationalScreens2 = ({ route, navigation }: ScreenProps<'EducationalScreens2'>) => {
  const { educationalScreen2 } = onboardingContent(useTheme());
  useLeaveByBack(screenName, navigation.goBack);
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.EDUCATIONAL_ACTIVITY.SCREEN2,
    screenName,
    startTime: route.params.ttiTimeStart ?? getCurrentTime(),
  });

  const startShopping = () => {
    click_button({ parameters: { 'Button Name': 'Start Ordering', current_screen_name: screenName } });
    const lastDay = read(customListSlice.selectors.endDateOfRecommendedProducts);
    if (isFlagEnabled(featureFlagKeys.VUDARUR_ORDERING_FLOW) && isSurveyDrawn(lastDay)) {
      return navigation.navigate('RecommendedProductsSelection');
    }
    resetEducationalFlags();
    startMerchantSelectionTTIs();
  };

  return (
    <IntroductionFrame
      screenName={screenName}
      heading={educationalScreen2}
      testIds={testIds}
      buttonLabel={texts.START_SHOPPING}
      buttonTestID={testIds.START_SHOPPING_BUTTON}
      onPressButton={startShopping}
    >
      {educationalScreen2.items.map(({ description, subDescription, iconName }, position) => (
        <IntroductionRow
          key={description}
          picture={<IconDisc icon={iconName} size={44} />}
          overline={description}
          text={subDescription}
          testID={`${testIds.LABEL}-${position}`}
        />
      ))}
    </IntroductionFrame>
  );
};

export default EducationalScreens2;
