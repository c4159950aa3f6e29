import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { useUpdateAppStateOnAccountUpgrade } from '@/profile/requests/useUpdateAppStateOnAccountUpgrade';
import { getColors } from '@/profile/rules/tierColors';
import { nextTierOf, tierNameOf } from '@/profile/rules/tiers';
import { upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';
import { tierTexts } from '@/profile/tierTexts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { openNextTier } from './openNextTier';

/** The store's tier, which leads to the next one. */
export const TierButton = () => {
  const styles = useStyles();
  const tier = useSelector(upgradeProfileSlice.selectors.tier);
  const { icon } = getColors(tier, useTheme());
  const { loading, leave, handleWebformMessage } = useUpdateAppStateOnAccountUpgrade({
    isResetNavigation: true,
    isCallApisOnClose: true,
  });
  const next = nextTierOf(tier);
  const name = tierTexts[tierNameOf(tier)];
  const open = () => {
    click_button({
      parameters: {
        button_name: ButtonNames.KYC_ACCESS,
        current_screen_name: screenNames.AccountActivity,
        state: name,
      },
    });
    openNextTier(handleWebformMessage);
  };
  return (
    <TouchableOpacity style={styles.row} onPress={open} accessibilityRole="button">
      <FAIcon icon={next ? iconNames.CIRCLE_CHECK : iconNames.MEDAL} size={24} color={icon} />
      <View style={styles.words}>
        <Text style={styles.title}>{`${name} ${tierTexts.ACCOUNT}`}</Text>
        {next && <Text style={styles.hint}>{tierTexts.UPGRADE_TO_DO_MORE(tierTexts[next])}</Text>}
      </View>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={20} color={styles.title.color} />
      <LoadingModal show={loading} onCloseModal={leave} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingVertical: 10 },
  words: { flex: 1 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.colorBGTextHigh },
  hint: { ...Typography.regularText, ...TextSize.row, color: theme.colorBGTextHigh },
}));
