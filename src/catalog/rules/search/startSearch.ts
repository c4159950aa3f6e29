import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { searchBy } from './suggestions';

export interface RecentSearch {
  /** The text that the owner sees. */
  search_key: string;
  /** The id of the brand or category, or else the searched text. */
  search_ids?: string;
  search_by?: 'brand' | 'product' | 'category';
}

/** A row that starts a search when the owner presses it: a suggestion, an earlier search or a trending brand. */
export interface SearchEntry extends Partial<RecentSearch> {
  id?: string;
  name?: string;
  /** True for the row that searches for the typed text itself. */
  isSearchForProducts?: boolean;
  sponsored_search_id?: string;
  sponsored_search_slug?: string;
}

const { BRAND_ID, CATEGORY_ID, SEARCH_KEYWORD } = GET_PRODUCTS_INPUT_PARAMS;

/** The text, brand or category to search for. The shop and the sorting of the results are chosen separately. */
export interface SearchedFor {
  key: typeof BRAND_ID | typeof CATEGORY_ID | typeof SEARCH_KEYWORD;
  value: string;
  /** The ids of the advertisement that the owner has pressed. */
  sponsoredSearchParams?: Required<Pick<SearchEntry, 'sponsored_search_id' | 'sponsored_search_slug'>>;
}

interface StartedSearch {
  /** The text that the search field shows. */
  label: string;
  wanted: SearchedFor;
  recent: RecentSearch;
}

/**
 * Returns the search that a pressed row starts. If `entry` is empty, this is a search for the typed text. If `typed` is
 * empty too, there is no search.
 */
export const startSearch = (entry: SearchEntry, typed: string): StartedSearch | undefined => {
  const { id, name, search_key, search_by = searchBy.PRODUCT, isSearchForProducts } = entry;
  const label = (!isSearchForProducts && search_key) || name || typed.trim();
  if (!label) return undefined;
  const value = entry.search_ids || id || label;
  const { sponsored_search_id = '', sponsored_search_slug = '' } = entry;
  const wanted: Readonly<Record<typeof search_by, SearchedFor>> = {
    brand: { key: BRAND_ID, value, sponsoredSearchParams: { sponsored_search_id, sponsored_search_slug } },
    category: { key: CATEGORY_ID, value },
    product: { key: SEARCH_KEYWORD, value: label },
  };
  return { label, wanted: wanted[search_by], recent: { search_key: label, search_ids: value, search_by } };
};
