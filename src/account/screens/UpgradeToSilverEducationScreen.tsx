import { useEffect } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { onNavigateToCompleteProfile } from '@/account/components/onNavigateToCompleteProfile';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { dispatch } from '@/core/state/store';
import { useUpdateAppStateOnAccountUpgrade } from '@/profile/requests/useUpdateAppStateOnAccountUpgrade';
import { ACCESS_POINTS } from '@/profile/rules/accountUpgradeConstants';
import { setEducationScreenViewed } from '@/profile/state/upgradeProfileSlice';
import { tierTexts } from '@/profile/tierTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTHeader } from '@/ui/header/ZTHeader';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.KYCEducationScreen;
const widest = 480;
/** The height of the picture, divided by its width. */
const proportion = 124 / 196;

/** Explains the silver tier before its form is opened for the first time. */
const UpgradeToSilverEducationScreen = () => {
  const styles = useStyles();
  const window = useWindowDimensions();
  const width = Math.min(window.width, widest, (window.height * 0.55) / proportion);
  const { loading, leave, handleWebformMessage } = useUpdateAppStateOnAccountUpgrade({
    isResetNavigation: true,
    isCallApisOnClose: true,
  });
  useEffect(() => void dispatch(setEducationScreenViewed()), []);

  const openForm = () => {
    click_button({
      parameters: {
        current_screen_name: screenName,
        button_name: ButtonNames.UPGRADE_ACCOUNT_EDUC,
        state: tierTexts.SILVER,
      },
    });
    onNavigateToCompleteProfile(ACCESS_POINTS.CENTRAL, handleWebformMessage);
  };

  return (
    <SimpleTemplate showHeader={false} screenName={screenName}>
      <LoadingModal show={loading} onCloseModal={leave} />
      <ZTHeader faIconLeft={iconNames.XMARK} showRightIcon={false} />
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading title={tierTexts.UPGRADE_YOUR_ACCOUNT_TO_SILVER} text={tierTexts.UNLOCK_SILVER_FEATURES} />
        <View style={styles.picture}>
          <ZTIcons icon={illustrationNames.MANAGING_STORE} width={width} height={width * proportion} />
        </View>
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={tierTexts.UPGRADE_TO_SILVER_2}
          onPress={openForm}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.arrow.color} />}
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default UpgradeToSilverEducationScreen;

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 14 },
  picture: { flex: 1, justifyContent: 'center', paddingVertical: 16 },
  arrow: { color: theme.colorBGTextHigh },
}));
