import { screenHistory } from '@/analytics/screenHistory';
import { SPONSORED_SEARCH_TYPES } from '@/catalog/rules/search/searchConstants';
import type { SearchEntry } from '@/catalog/rules/search/startSearch';

interface Search {
  searchText: string;
  searchType: string;
  screenName: string;
}

/** The event parameters for a suggestion that a brand has paid for. */
export const sponsoredSuggestion = (
  { sponsored_search_id = '', sponsored_search_slug = '' }: SearchEntry,
  { searchText, searchType, screenName }: Search,
) => ({
  sponsor_type: SPONSORED_SEARCH_TYPES.SEARCH_SUGGESTION,
  sponsored_search_id,
  sponsored_search_slug,
  search_type: searchType,
  search_query: searchText,
  previous_screen_name: screenHistory().previousScreen ?? '',
  current_screen_name: screenName,
});
