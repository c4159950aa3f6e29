import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SUGGESTED_SEARCH_TYPES } from '@/catalog/rules/search/searchConstants';
import type { SearchEntry } from '@/catalog/rules/search/startSearch';
import { texts } from '@/catalog/searchTexts';
import { recentSearchSlice } from '@/catalog/state/recentSearchSlice';
import { catalogTestIds } from '@/catalog/testIds';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { SugguestionHeader } from './SugguestionHeader';

const { SEARCH_DEFAULT, RECENT_SEARCHES } = catalogTestIds.SEARCH_SCREEN;

export const RecentSearches = ({ onPress }: { onPress: (entry: SearchEntry, type: string) => void }) => {
  const styles = useStyles();
  const searches = useSelector(recentSearchSlice.selectors.recentSearches);
  if (!searches.length) return null;
  return (
    <View {...getID(SEARCH_DEFAULT + RECENT_SEARCHES)}>
      <SugguestionHeader title={texts.RECENT} />
      <View style={styles.pills}>
        {searches.map((search) => (
          <ZTButton
            key={search.search_key}
            label={search.search_key}
            onPress={() => onPress(search, SUGGESTED_SEARCH_TYPES.RECENT)}
            buttonStyles={styles.pill}
            textStyles={styles.label}
            hitSlop={4}
          />
        ))}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 4 },
  pill: {
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 36,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: theme.borderSecondary,
  },
  label: { ...Typography.mediumText, ...TextSize.row, color: theme.textHigh },
}));
