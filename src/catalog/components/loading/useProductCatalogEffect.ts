import { useMemo } from 'react';
import { type ListPlace, loadList, type WantedList } from '@/catalog/requests/lists/loadList';
import { PRODUCTS_LIST_SOURCE } from '@/catalog/rules/productConstants';
import { type ShelfListEntry, withOutOfStockLast } from '@/catalog/rules/shelf/shelfEntries';
import { type Pages, usePages } from '@/services/requests/usePages';
import { usePricedEntries } from './usePricedEntries';

/** The rows of a list of products, page by page, at the prices of this moment. */
export const useProductCatalogEffect = (list: WantedList | undefined): Pages<ShelfListEntry> => {
  const { source, category, merchantId, ids, isShelf } = list ?? {};
  const key = list && JSON.stringify([source, category?.id, merchantId, ids, isShelf]);
  const pages = usePages<ShelfListEntry, ListPlace>((next) => loadList(list!, next), key ?? false);
  const priced = usePricedEntries(pages.items);
  const hasSections = source === PRODUCTS_LIST_SOURCE.MP_TAG_ID && Boolean(category?.subCategories?.length);
  const items = useMemo(
    () => (isShelf && !hasSections ? withOutOfStockLast(priced) : priced),
    [priced, isShelf, hasSections],
  );
  return { ...pages, items };
};
