import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ImageText } from '@/auth/components/ImageText';
import { leaveMpinScreens } from '@/auth/mpin/components/leaveMpinScreens';
import { useReportOpenTime } from '@/auth/mpin/components/useReportOpenTime';
import { mpinTexts } from '@/auth/mpinTexts';
import { isMPINVerification, isRiskAuth } from '@/auth/rules/mpinFlowHelpers';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { resetToApp } from '@/core/navigation';
import { sessionOperations } from '@/core/session';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Containers } from '@/ui/styles/containers';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = 'TryAgain';

/** Tells the owner that the new MPIN could not be saved, and offers another try. */
const TryAgain = ({ route, navigation }: ScreenProps<'TryAgain'>) => {
  const { source, mobile, startTime } = route.params;
  const isHeld = isMPINVerification(source);
  const { surface, primaryBase } = useTheme();
  useReportOpenTime({
    componentName: ttiComponentNames.MPIN_FLOW.TRY_AGAIN,
    screenName: current_screen_name,
    startTime,
  });

  const handleTryButton = () => {
    click_button({ parameters: { 'Button Name': 'Try Again', current_screen_name } });
    navigation.navigate('NominationScreen', { tryAgain: true, startTime: getCurrentTime(), source, mobile });
  };

  const handleSkipButton = () => {
    click_button({ parameters: { 'Button Name': 'Skip for now', current_screen_name } });
    sessionOperations.setMPINVerified(true);
    if (isRiskAuth(source)) leaveMpinScreens(navigation);
    else resetToApp();
  };

  return (
    <OrderTemplate
      headerTitle={appStrings.TRY_AGAIN}
      backgroundColor={surface}
      screenName={current_screen_name}
      current_screen_category="MPIN"
    >
      <View style={styles.message}>
        <ImageText
          image="block"
          heading={mpinTexts.NAKARANAS_TAYO_NG_ERROR}
          getDescription={() =>
            isHeld ? mpinTexts.TRY_TO_SAVE_AGAIN : mpinTexts.PAKI_SUBUKAN_ULIT_ANG_PAG_SETUP_NG_PASSWORD
          }
        />
      </View>
      <View style={styles.buttons}>
        <LargeButton label={appStrings.TRY_AGAIN} onPress={handleTryButton} buttonTestID="mpin-try-again-btn" />
        {!isHeld && (
          <LargeButton
            isPlain
            label={mpinTexts.SKIP_FOR_NOW}
            onPress={handleSkipButton}
            buttonStyles={{ borderWidth: 2, borderColor: primaryBase }}
            buttonTestID="mpin-skip-btn"
          />
        )}
      </View>
    </OrderTemplate>
  );
};

export default TryAgain;

const styles = {
  message: { ...Containers.columnCenterCenter, flex: 1 },
  buttons: { gap: 12, paddingHorizontal: 20, paddingVertical: 14 },
} as const;
