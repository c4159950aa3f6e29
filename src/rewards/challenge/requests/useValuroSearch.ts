import { useMemo, useState } from 'react';
import { no_search_result } from '@/analytics/events/browsing';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { SpcProduct } from '@/contract/records/priceChallenge';
import { useShared } from '@/core/state/sharedContext';
import { NamedPrices } from '@/rewards/challenge/state/namedPrices';
import { usePages } from '@/services/requests/usePages';
import { searchProducts } from './prices';

const current_screen_name = screenNames.ValuroHomeActivity;
const key = storageKeys.TTI_START_VALURO_SEARCH;

/** Reports how long the first answer to a search took. */
const report = (query: string, isEmpty: boolean) => {
  callTTIEvent({
    current_screen_name,
    previousScreenName: screenHistory().previousScreen,
    componentName: ttiComponentNames.VALURO.SEARCH_PRODUCTS,
    startTimeToInteractionKey: key,
    shouldRemoveTTIKey: true,
  });
  if (query && isEmpty) no_search_result({ parameters: { query, current_screen_name } });
};

/** The products of the challenge, found by their names. */
export const useValuroSearch = () => {
  const [query, setQuery] = useState(() => {
    setTTIStartTime({ key });
    return '';
  });
  const named = useShared(NamedPrices, (prices) => prices);
  const pages = usePages<SpcProduct, string>(async (after) => {
    const page = await searchProducts({ query, after });
    if (!after) report(query, !page.items.length);
    return page;
  }, query);
  // Includes prices that the owner has added since the search, on this or another screen.
  const products = useMemo(() => pages.items.map((product) => named[product.id] ?? product), [pages.items, named]);
  return {
    query,
    pages,
    products,
    onSearch: (text: string) => {
      setTTIStartTime({ key });
      setQuery(text);
    },
  };
};
