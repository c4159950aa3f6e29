import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { IntroductionFrame } from '@/education/components/IntroductionFrame';
import { IntroductionRow } from '@/education/components/IntroductionRow';
import { resetEducationalFlags } from '@/education/components/resetEducationalFlags';
import { useLeaveByBack } from '@/education/components/useLeaveByBack';
import { onboardingContent } from '@/education/rules/onboardingContent';
import { authScreenTestIds } from '@/education/testIds';
import { exitApp } from '@/platform/device/backButton';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.EducationalActivity;
const testIds = authScreenTestIds.EDUCATION_1_SCREEN;

/** Shows a new owner what the app is good for. */
const EducationalScreens = ({ route, navigation }: ScreenProps<'EducationalScreens'>) => {
  const { educationalScreen1 } = onboardingContent(useTheme());
  const { items, completeImage, next } = educationalScreen1;
  const { width } = useWindowDimensions();
  useLeaveByBack(screenName, exitApp);
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.EDUCATIONAL_ACTIVITY.SCREEN1,
    screenName,
    startTime: route.params.startTTI ?? getCurrentTime(),
  });

  const goOn = () => {
    click_button({
      parameters: { 'Button Name': ButtonNames.GET_STARTED_BUTTON, current_screen_name: screenName },
    });
    if (next) navigation.navigate('EducationalScreens2', { ttiTimeStart: getCurrentTime() });
    else resetEducationalFlags();
  };

  return (
    <IntroductionFrame
      screenName={screenName}
      heading={educationalScreen1}
      testIds={testIds}
      buttonLabel={next ? appStrings.NEXT : appStrings.GET_STARTED}
      buttonTestID={testIds.NEXT_BUTTON}
      onPressButton={goOn}
    >
      {completeImage ? (
        <ZTIcons icon={completeImage} width={width * 0.9} height={240} iconStyle={{ alignSelf: 'center' }} />
      ) : (
        items.map(({ description, heading, subDescription, image }, position) => (
          <IntroductionRow
            key={description}
            picture={<ZTIcons icon={image} width={64} height={64} iconStyle={{ marginBottom: 0 }} />}
            heading={heading}
            text={description}
            note={subDescription}
            testID={`${testIds.LABEL}-${position}`}
          />
        ))
      )}
    </IntroductionFrame>
  );
};

export default EducationalScreens;
