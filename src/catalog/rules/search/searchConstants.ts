import { texts } from '@/catalog/texts';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';

export const DEFAULT_TAB = 'recommended_tab';
export const LOWEST_PRICE_TAB = 'lowest_price_tab';

/** The tabs that sort the results. */
export const SEARCH_TABS = [
  { id: DEFAULT_TAB, icon: iconNames.THUMBS_UP, text: texts.RECOMMENDED },
  { id: LOWEST_PRICE_TAB, icon: envConfig.CURRENCY_ICON, text: texts.LOWEST_PRICE },
] as const;

export const getTabFromTabId = ({ id }: { id?: string }) => SEARCH_TABS.find((tab) => tab.id === id);
export const isPesosIcon = (name?: string) => name === iconNames.PESO_SIGN;

/** A search in all shops, or in the shop of one supplier. */
export const SEARCH_TYPES = { UNIVERSAL: 'universal', CONTEXTUAL: 'contextual' } as const;
export const isUniversalSearch = (type?: string) => type === SEARCH_TYPES.UNIVERSAL;
/** @public */
export const isContextualSearch = (type?: string) => type === SEARCH_TYPES.CONTEXTUAL;

/** The first option in the list of shops to search. */
export const allSuppliersOption = { id: 'universal', name: 'All Shops' } as const;
export const ALL_SHOPS_TEXT = appStrings.ALL_SHOPS;

// Values that events contain

/** The kinds of rows that the owner can press to start a search. */
export const SUGGESTED_SEARCH_TYPES = {
  RECENT: 'Recent Searches',
  TRENDING: 'Trending',
  SEARCH_KEYWORD: 'Search Keyword',
  BRAND: 'Brand',
} as const;
/** The place where a sponsored search result is shown. */
export const SPONSORED_SEARCH_TYPES = { TOP_SLOT: 'top slot', SEARCH_SUGGESTION: 'search suggestion' } as const;
/** @public */
export const WITH_RESULTS = 'with_results';
/** @public */
export const WITH_NO_RESULTS = 'with_no_results';
