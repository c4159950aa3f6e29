import { Text } from 'react-native';
import { texts } from '@/catalog/searchTexts';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

/** Says which shop is searched. A press lets the owner choose another one. */
export const SearchInLine = ({ shop, onPress }: { shop: string; onPress: () => void }) => {
  const theme = useTheme();
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      style={styles.line}
      onPress={onPress}
      testID="search-in"
    >
      <Text style={styles.text} numberOfLines={1}>
        {texts.SEARCH_IN} <Text style={styles.shop}>{shop}</Text>
      </Text>
      <FAIcon icon={iconNames.CHEVRON_DOWN} size={16} color={theme.primaryBase} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    paddingBottom: 4,
    backgroundColor: theme.surface,
  },
  text: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, color: theme.textMid },
  shop: { ...Typography.semiBoldText, color: theme.textHigh },
}));
