import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { searchBy } from './suggestions';

export interface RecentSearch {
  /** What the owner reads. */
  search_key: string;
  /** Id of the brand or category, else the words. */
  search_ids?: string;
  search_by?: 'brand' | 'product' | 'category';
}

/** What a search can begin with beside typed words: a suggestion, an earlier search or a trending brand. */
export interface SearchEntry extends Partial<RecentSearch> {
  id?: string;
  name?: string;
  /** The row that searches for the typed words themselves. */
  isSearchForProducts?: boolean;
  sponsored_search_id?: string;
  sponsored_search_slug?: string;
}

const { BRAND_ID, CATEGORY_ID, SEARCH_KEYWORD } = GET_PRODUCTS_INPUT_PARAMS;

/** What is looked for, wherever and in whatever order. */
export interface SearchedFor {
  key: typeof BRAND_ID | typeof CATEGORY_ID | typeof SEARCH_KEYWORD;
  value: string;
  /** Of the advertisement that has brought the owner here. */
  sponsoredSearchParams?: Required<Pick<SearchEntry, 'sponsored_search_id' | 'sponsored_search_slug'>>;
}

interface StartedSearch {
  /** What the owner reads in the field. */
  label: string;
  wanted: SearchedFor;
  recent: RecentSearch;
}

/** The search that an entry or, without one, the typed words begin. Nothing when there are no words. */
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
