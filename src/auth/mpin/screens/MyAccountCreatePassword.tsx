import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { secondsNow } from '@/analytics/clock';
import { view_screen } from '@/analytics/screenHistory';
import { MpinBenefits } from '@/auth/mpin/components/MpinBenefits';
import { useMpinSetup } from '@/auth/mpin/components/useMpinSetup';
import { REMIND_MPIN_SETUP_BOTTOMSHEET_DATA } from '@/auth/mpin/rules/mpinSetupTexts';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useShared } from '@/core/state/sharedContext';
import { UserContext } from '@/profile/state/userContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.MyAccountCreatePassword;

/** Lets an owner who has no 4-digit password create one. */
const MyAccountCreatePassword = ({ route }: ScreenProps<'MyAccountCreatePassword'>) => {
  const { timeSpent = '', screenName = '' } = route.params;
  const { surface } = useTheme();
  const storeId = useShared(UserContext, ({ profileDetails }) => profileDetails.fmcgStoreId ?? '');
  const { setUpMpin, renderBottomSheets } = useMpinSetup();

  useEffect(() => {
    view_screen({
      screenName: current_screen_name,
      parameters: {
        screen_name: screenName,
        current_screen_name,
        time_spent: timeSpent,
        store_id: storeId,
        timestamp: `${secondsNow()}`,
      },
    });
  }, [storeId, screenName, timeSpent]);

  return (
    <SimpleTemplate showCartButton={false} backgroundColor={surface}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <ZTIcons icon={illustrationNames.SECURITY} />
        </View>
        <MpinBenefits />
      </ScrollView>
      <View style={styles.footer}>
        <LargeButton
          label={REMIND_MPIN_SETUP_BOTTOMSHEET_DATA.primaryCTA.label}
          onPress={setUpMpin}
          buttonTestID="create-password-btn"
        />
      </View>
      {renderBottomSheets()}
    </SimpleTemplate>
  );
};

export default MyAccountCreatePassword;

const styles = {
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24 },
  picture: { alignItems: 'center' },
  footer: { paddingHorizontal: 20, paddingVertical: 14 },
} as const;
