import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { view_sponsored_search } from '@/analytics/events/promotions';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useSearchSuggestions } from '@/catalog/requests/search/useSearchSuggestions';
import { SUGGESTED_SEARCH_TYPES } from '@/catalog/rules/search/searchConstants';
import type { SearchEntry } from '@/catalog/rules/search/startSearch';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { envConfig } from '@/core/settings/envConfig';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { RecentSearches } from './RecentSearches';
import { SearchRecommendedProducts } from './SearchRecommendedProducts';
import { SevenAmDealsHeader } from './SevenAmDealsHeader';
import { type SearchSuggestion, SuggestionItem } from './SuggestionItem';
import { SugguestionHeader } from './SugguestionHeader';
import { sponsoredSuggestion } from './sponsoredSuggestion';
import { TrendingSearches } from './TrendingSearches';

interface SearchSuggestionListProps {
  onSearch: (entry: SearchEntry, type: string) => void;
  searchText: string;
  /** One of `SEARCH_TYPES`. */
  searchType: string;
}

const screenName = screenNames.SearchBrandCategoryActivity;

/** Suggests searches for the typed text. If nothing is typed, it shows earlier searches and popular brands. */
export const SearchSuggestionList = ({ onSearch, searchText, searchType }: SearchSuggestionListProps) => {
  const styles = useStyles();
  const rows = useSearchSuggestions(searchText);
  const isBlank = !searchText.trim();

  const sponsored = rows.find((row) => 'is_sponsored' in row && row.is_sponsored) as SearchSuggestion | undefined;
  useEffect(() => {
    if (sponsored)
      view_sponsored_search({ parameters: sponsoredSuggestion(sponsored, { searchText, searchType, screenName }) });
  }, [sponsored]);
  const isDoneTTI = useRef(false);
  useViewComponentTTI({
    predicate: rows.length > 1,
    isDoneTTI,
    screenName,
    componentName: ttiComponentNames.SEARCH_BRAND_ACTIVITY.searchSuggestionList,
    startTimeToInteractionKey: storageKeys.TTI_START_SEARCH_SUGGESTSIONS_LIST,
    shouldRemoveTTIKey: true,
  });

  return (
    <ViewportTracker>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list} contentContainerStyle={styles.content}>
        {isBlank ? (
          <>
            <RecentSearches onPress={onSearch} />
            {envConfig.HIDE_WALLETS ? null : (
              <TrendingSearches onPress={onSearch} renderHeader={<SevenAmDealsHeader screenName={screenName} />} />
            )}
          </>
        ) : (
          <View>
            {rows.map((row, index) =>
              'label' in row ? (
                <SugguestionHeader key={row.label} title={row.label} />
              ) : (
                <SuggestionItem
                  key={row.id}
                  suggestionItem={row}
                  index={index}
                  searchText={searchText}
                  searchType={searchType}
                  screenName={screenName}
                  onPress={() =>
                    onSearch(
                      row,
                      'isSearchForProducts' in row
                        ? SUGGESTED_SEARCH_TYPES.SEARCH_KEYWORD
                        : SUGGESTED_SEARCH_TYPES.BRAND,
                    )
                  }
                />
              ),
            )}
          </View>
        )}
        <SearchRecommendedProducts />
      </ScrollView>
    </ViewportTracker>
  );
};

const useStyles = createStyles((theme) => ({
  list: { flex: 1, backgroundColor: theme.surface },
  content: { gap: 14, paddingHorizontal: 14, paddingTop: 8, paddingBottom: 24 },
}));
