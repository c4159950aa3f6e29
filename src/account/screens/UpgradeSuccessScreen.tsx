import { LinearGradient } from 'expo-linear-gradient';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { resetToApp } from '@/core/navigation';
import { getColors } from '@/profile/rules/tierColors';
import { tierNameOf } from '@/profile/rules/tiers';
import { tierTexts } from '@/profile/tierTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

/** Tells the owner that the store has the highest tier, or that its tier isn't known. */
const UpgradeSuccessScreen = ({ route }: ScreenProps<'UpgradeSuccessScreen'>) => {
  const styles = useStyles();
  const { tier } = route.params;
  const { start, end, icon } = getColors(tier, useTheme());
  return (
    <SimpleTemplate showCartButton={false} screenName={screenNames.UpgradeSuccessScreen}>
      <View style={styles.content}>
        {tier?.name ? (
          <LinearGradient colors={[start, end]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.card}>
            <FAIcon icon={iconNames.MEDAL} size={64} color={icon} />
            <Text style={styles.title} accessibilityRole="header">
              {`${tierTexts[tierNameOf(tier)]} ${tierTexts.ACCOUNT}`}
            </Text>
          </LinearGradient>
        ) : (
          <ZTIcons icon={illustrationNames.SYSTEM_ERROR} iconStyle={styles.picture} />
        )}
        <Text style={styles.text}>{tier?.name ? tierTexts.HIGHEST_TIER : tierTexts.TIER_NOT_KNOWN}</Text>
      </View>
      <ScreenFoot>
        <LargeButton label={appStrings.BACK_TO_HOME} onPress={resetToApp} />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default UpgradeSuccessScreen;

const useStyles = createStyles((theme) => ({
  content: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 14 },
  card: { alignItems: 'center', gap: 12, paddingVertical: 32, borderRadius: 12 },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.colorBGTextHigh },
  picture: { alignSelf: 'center' },
  text: {
    ...Typography.regularText,
    ...TextSize.lead,
    paddingHorizontal: 12,
    textAlign: 'center',
    color: theme.textMid,
  },
}));
