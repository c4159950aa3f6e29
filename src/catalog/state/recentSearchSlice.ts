import type { RecentSearch } from '@/catalog/rules/search/startSearch';
import { stateSlice } from '@/core/state/stateSlice';

const LONGEST = 10;

export const recentSearchSlice = stateSlice(
  'recentSearchReducer',
  { recentSearches: [] as readonly RecentSearch[] },
  () => ({
    /** Puts the new search first. An earlier entry with the same text is removed, even if its capitals differ. */
    insertSearchKeyword: (state, entry: RecentSearch) => {
      const keyword = entry.search_key.toLowerCase();
      const kept = state.recentSearches
        .slice(0, LONGEST - 1)
        .filter(({ search_key }) => search_key.toLowerCase() !== keyword);
      return { ...state, recentSearches: [entry, ...kept] };
    },
    addRecentSearches: (state, recentSearches: unknown) =>
      Array.isArray(recentSearches) ? { ...state, recentSearches } : state,
  }),
);

export const { insertSearchKeyword, addRecentSearches } = recentSearchSlice.actions;
