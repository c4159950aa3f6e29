import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { testIds } from '@/auth/testIds';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { ReasonsToBelieve } from '@/education/components/ReasonsToBelieve';
import { exitApp } from '@/platform/device/backButton';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { WordMark } from '@/ui/components/WordMark';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.GetStartedActivity2;
const { GET_STARTED_SCREEN, CONTINUE_BUTTON } = testIds.GET_STARTED;
const carousel = { carouselName: CarouselNames.ZT_ALLINONE_RTB, shouldTriggerSideEffects: false };

/** Shows a new owner the advantages of the app, before it asks for any data. */
const SelfSignupGetStarted = ({ route, navigation }: ScreenProps<'SelfSignupGetStarted'>) => {
  const theme = useTheme();
  const { height } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const pages = useRef<SnapCarouselHandle>(null);
  const { callbackRunScrollCarousel } = useScrollCarousel(carousel);
  // The previous screen has already shown the first picture.
  const reasons = (route.params.reasonsToBelive ?? []).slice(1);
  useBackHandler({ onPressBack: exitApp });

  const onContinue = () => {
    const isLast = index >= reasons.length - 1;
    const name = isLast ? ButtonNames.GUMAWA_NG_ACCOUNT_BTN : ButtonNames.CONTINUE;
    click_button({ parameters: { ButtonName: name, current_screen_name } });
    if (isLast) return navigation.navigate('SelfSignUp', { ttiTimeStart: getCurrentTime() });
    callbackRunScrollCarousel({ depth: index + 1 });
    pages.current?.snapToItem(index + 1);
  };

  return (
    <SimpleTemplate
      screenName={current_screen_name}
      testID={GET_STARTED_SCREEN}
      backgroundColor={theme.surface}
      customStyles={{ buttonColor: theme.primaryBase, backgroundColor: theme.surface }}
      showCartButton={false}
    >
      {reasons.length ? (
        <ReasonsToBelieve
          reasonsToBelive={reasons}
          autoplay={false}
          loop={false}
          imageIndex={index}
          setImageIndex={setIndex}
          curouselRef={pages}
          customPaginationStyle={{ bottom: height * 0.15 }}
        />
      ) : (
        <View style={styles.middle}>
          <WordMark size={56} />
        </View>
      )}
      <View style={styles.foot}>
        <LargeButton
          label={appStrings.CONTINUE}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={theme.colorBGTextHigh} />}
          onPress={onContinue}
          buttonTestID={CONTINUE_BUTTON}
        />
      </View>
    </SimpleTemplate>
  );
};

export default SelfSignupGetStarted;

const styles = {
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  foot: { position: 'absolute', bottom: 0, width: '100%', paddingHorizontal: 20, paddingVertical: 14 },
} as const;
