import { useMemo } from 'react';
import { type ListPlace, loadList, type WantedList } from '@/catalog/requests/lists/loadList';
import { type ShelfListEntry, withOutOfStockLast } from '@/catalog/rules/shelf/shelfEntries';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { type Pages, usePages } from '@/services/requests/usePages';
import { type ListReport, useListEvents } from './useListEvents';
import { usePricedEntries } from './usePricedEntries';
import { useStoredDeals } from './useStoredDeals';

/** The rows of a list of products, page by page, with current prices. Without `list`, the status is "loading". */
export const useProductCatalogEffect = (
  list: WantedList | undefined,
  report: ListReport = {},
): Pages<ShelfListEntry> => {
  const { source, category, isShelf, ...others } = list ?? {};
  const key = list && JSON.stringify({ source, id: category?.id, isShelf, ...others });
  const pages = usePages<ShelfListEntry, ListPlace>((next) => loadList(list ?? {}, next), key ?? false);
  const priced = usePricedEntries(pages.items);
  const deals = useStoredDeals(source);
  const hasSections = source === PRODUCTS_LIST_SOURCE.MP_TAG_ID && Boolean(category?.subCategories?.length);
  const items = useMemo(
    () => (isShelf && !hasSections ? withOutOfStockLast(priced) : priced),
    [priced, isShelf, hasSections],
  );
  const shown = deals && pages.status === 'loaded' ? deals : items;
  useListEvents(list, shown.length > 0, report);
  return { ...pages, items: shown };
};
