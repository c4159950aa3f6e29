import { LinearGradient } from 'expo-linear-gradient';
import { Text } from 'react-native';
import { click_sponsored_search } from '@/analytics/events/promotions';
import type { SearchEntry } from '@/catalog/rules/search/startSearch';
import { catalogTestIds } from '@/catalog/testIds';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { sponsoredSuggestion } from './sponsoredSuggestion';

/** A suggested search: for a brand, or for the typed text itself. */
export interface SearchSuggestion extends SearchEntry {
  is_sponsored?: boolean | number | string;
  /** A short text that tells the owner that the brand pays for this suggestion. */
  sponsored_text?: string;
}

interface SuggestionItemProps {
  suggestionItem: SearchSuggestion;
  index: number;
  onPress: () => void;
  searchText?: string;
  searchType?: string;
  screenName: string;
}

const { SEARCH_DEFAULT, SUGGESTION_ITEM } = catalogTestIds.SEARCH_SCREEN;
const stops = [0, 0.4, 1] as const;

/** A search that is suggested for the typed text. */
export const SuggestionItem = ({
  suggestionItem,
  index,
  onPress,
  searchText = '',
  searchType = '',
  screenName,
}: SuggestionItemProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const { search_key, name, is_sponsored, sponsored_text, isSearchForProducts } = suggestionItem;
  const press = () => {
    if (is_sponsored)
      click_sponsored_search({
        parameters: sponsoredSuggestion(suggestionItem, { searchText, searchType, screenName }),
      });
    onPress();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      style={styles.row}
      onPress={press}
      {...getID(`${SEARCH_DEFAULT}${SUGGESTION_ITEM}-${index}`)}
    >
      <Text style={[styles.label, isSearchForProducts && styles.words]} numberOfLines={2}>
        {search_key || name}
      </Text>
      {is_sponsored && sponsored_text ? (
        <LinearGradient
          colors={[
            theme.searchSuggestionGradientStart,
            theme.searchSuggestionGradientMiddle,
            theme.searchSuggestionGradientEnd,
          ]}
          locations={stops}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.pill}
        >
          <Text style={styles.pillText}>{sponsored_text}</Text>
        </LinearGradient>
      ) : null}
      {isSearchForProducts ? <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={theme.primaryBase} /> : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: theme.border,
  },
  label: { ...Typography.semiBoldText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  words: { color: theme.primaryBase },
  pill: { justifyContent: 'center', minHeight: 20, paddingHorizontal: 10, borderRadius: 10 },
  pillText: { ...Typography.semiBoldText, ...TextSize.note, color: theme.lightBGHigh },
}));
