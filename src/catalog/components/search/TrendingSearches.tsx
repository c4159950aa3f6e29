import { type ReactElement, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SUGGESTED_SEARCH_TYPES } from '@/catalog/rules/search/searchConstants';
import type { SearchEntry } from '@/catalog/rules/search/startSearch';
import { texts } from '@/catalog/searchTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { iconNames } from '@/contract/names/iconNames';
import { productsSlice } from '@/goods/state/productsSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { SugguestionHeader } from './SugguestionHeader';

const { SEARCH_DEFAULT, TRENDING_SEARCHES } = catalogTestIds.SEARCH_SCREEN;

interface TrendingSearchesProps {
  onPress: (entry: SearchEntry, type: string) => void;
  /** Shown above the brands. */
  renderHeader?: ReactElement;
}

/** Brands that many stores order. */
export const TrendingSearches = ({ onPress, renderHeader }: TrendingSearchesProps) => {
  const theme = useTheme();
  const styles = useStyles();
  // Keep showing the same brands, even if the app chooses new brands while this screen is open.
  const chosen = useSelector(productsSlice.selectors.trendingBrands);
  const [brands, setBrands] = useState(chosen);
  if (!brands.length && chosen.length) setBrands(chosen);
  return (
    <View {...getID(SEARCH_DEFAULT + TRENDING_SEARCHES)}>
      <SugguestionHeader title={texts.TRENDING} />
      {renderHeader}
      {brands.map((brand) => (
        <TouchableOpacity
          key={brand.id}
          accessibilityRole="button"
          activeOpacity={0.8}
          style={styles.row}
          onPress={() => onPress(brand, SUGGESTED_SEARCH_TYPES.TRENDING)}
        >
          <FAIcon icon={iconNames.ARROW_TREND_UP} size={16} color={theme.textLow} />
          <Text style={styles.name}>{brand.name}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    borderTopWidth: 1,
    borderColor: theme.border,
  },
  name: { ...Typography.mediumText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
}));
