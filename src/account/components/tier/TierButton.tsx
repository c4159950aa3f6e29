import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { getColors } from '@/profile/rules/tierColors';
import { tierTexts } from '@/profile/tierTexts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { useNextTier } from './useNextTier';

/** Shows the store's tier. A press opens the next step towards a higher tier. */
export const TierButton = () => {
  const styles = useStyles();
  const { tier, name, next, open, loading, leave } = useNextTier();
  const { icon } = getColors(tier, useTheme());
  return (
    <TouchableOpacity style={styles.row} onPress={open} accessibilityRole="button">
      <FAIcon icon={next ? iconNames.CIRCLE_CHECK : iconNames.MEDAL} size={24} color={icon} />
      <View style={styles.words}>
        <Text style={styles.title}>{`${name} ${tierTexts.ACCOUNT}`}</Text>
        {next && <Text style={styles.hint}>{tierTexts.UPGRADE_TO_DO_MORE(next)}</Text>}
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
