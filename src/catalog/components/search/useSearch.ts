import { useEffect, useState } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { click_search_filter, useClickFMCGSuggestedSearch } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { setTTIStartTime, setTTIStartTimes } from '@/analytics/timing';
import { useSearchProductsByContext } from '@/catalog/requests/search/useSearchProductsByContext';
import { allSuppliersOption, DEFAULT_TAB, type SEARCH_TABS } from '@/catalog/rules/search/searchConstants';
import { type SearchEntry, startSearch } from '@/catalog/rules/search/startSearch';
import { insertSearchKeyword } from '@/catalog/state/recentSearchSlice';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { dispatch } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { dismissKeyboard } from '@/platform/device/keyboard';

const current_screen_name = screenNames.SearchBrandCategoryActivity;
const { TTI_START_SEARCH_RESULTS, TTI_START_SKU_ACTIVITY_VOUCHERS, TTI_START_SEARCH_SUGGESTSIONS_LIST } = storageKeys;

type Started = NonNullable<ReturnType<typeof startSearch>> & {
  entry: SearchEntry;
  /** One of `SUGGESTED_SEARCH_TYPES`, or '' if the owner typed the text. */
  type: string;
};
/** The shop to search, and the tab that sorts the results. */
interface Place {
  merchantId?: string;
  tab: string;
}

/** The state of the search: the typed text, the last search, its shop and its results. */
export const useSearch = ({ searchText = '', merchantId }: { searchText?: string; merchantId?: string }) => {
  const [text, setText] = useState(searchText);
  const [isSuggesting, setIsSuggesting] = useState(!searchText);
  const [last, setLast] = useState<Started>();
  const [place, setPlace] = useState<Place>({ merchantId, tab: DEFAULT_TAB });
  const results = useSearchProductsByContext(
    last && { ...last.wanted, merchantId: place.merchantId, includeSponsoredSKU: place.tab === DEFAULT_TAB },
  );
  const { runClickFmcgSuggestedSearch } = useClickFMCGSuggestedSearch();

  const run = (search: Started) => {
    const { entry, type, label, wanted, recent } = search;
    if (wanted.key !== 'by_keyword') setTTIStartTime({ key: TTI_START_SKU_ACTIVITY_VOUCHERS });
    dismissKeyboard();
    setIsSuggesting(false);
    setText(label);
    if (!isEmpty(entry)) {
      const clicked = entry.name || text || entry.search_key || '';
      runClickFmcgSuggestedSearch({
        parameters: {
          'Search Query': clicked,
          'Suggested search result clicked': clicked,
          previous_screen_name: screenHistory().previousScreen,
          search_string: text,
          ...(type && { 'Type of suggested search': type }),
          current_screen_name,
        },
      });
    }
    dispatch(insertSearchKeyword(recent));
    setLast(search);
  };
  const changePlace = (change: Partial<Place>) => {
    setPlace({ ...place, ...change });
    // Repeats the last search, even if the owner has typed another text since then.
    if (!last) return;
    setTTIStartTime({ key: TTI_START_SEARCH_RESULTS });
    run(last);
  };

  const onSearch = (entry: SearchEntry = {}, type = '') => {
    setTTIStartTime({ key: TTI_START_SEARCH_RESULTS });
    const started = startSearch(entry, text);
    if (!started) return;
    const { key, value } = started.wanted;
    // If the owner repeats the last search, its results load again, unless they are still loading.
    if (last?.wanted.key === key && last.wanted.value === value && results.status !== 'loading') results.reload();
    run({ ...started, entry, type });
  };
  const searchLink = useEffectEvent(() => searchText && onSearch());
  useEffect(() => void searchLink(), []);

  return {
    text,
    isSuggesting,
    searched: last?.label,
    ...place,
    results,
    onSearch,
    type: (typed: string) => {
      if (!text) setTTIStartTimes({ startTimeKeys: [TTI_START_SEARCH_SUGGESTSIONS_LIST] });
      setText(typed);
      setIsSuggesting(true);
    },
    suggest: () => setIsSuggesting(true),
    showResults: () => {
      dismissKeyboard();
      setText(last?.label ?? '');
      setIsSuggesting(false);
    },
    onSelectMerchantOption: ({ id, name = '' }: { id: string; name?: string }) => {
      const isAll = id === allSuppliersOption.id;
      changePlace({ merchantId: isAll ? undefined : id });
      const button_name = isAll ? ButtonNames.ALL_SUPPLIERS : `Select Merchant ${name}`;
      click_button({ parameters: { button_name, current_screen_name } });
    },
    onPressTabItem: ({ id, text: filter_applied }: (typeof SEARCH_TABS)[number]) => {
      click_search_filter({
        parameters: { search_keyword_typed: last?.label ?? '', filter_applied, current_screen_name },
      });
      changePlace({ tab: id });
    },
  };
};
