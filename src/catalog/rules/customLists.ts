import type { CustomListEntry, MarketingToolItem } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { findStored } from '@/goods/rules/products/storedProducts';
import { PINAKAMABENTA_NAVIGATION_PARAMS, SUPER_DEALS_NAVIGATION_PARAMS } from './listParameters';

/** A tile in the row of a supplier's lists, with the first products of the list. */
export interface CustomListTile extends Partial<CustomListEntry> {
  /** One of `PRODUCTS_LIST_SOURCE`, if the app makes the list itself. */
  source?: string;
  idDetails: readonly ProductRecord[];
}

interface Lists {
  merchantId: string;
  /** Every supplier's own product lists, not only those of `merchantId`. */
  customList: readonly CustomListEntry[];
  pinakamabentaList: readonly MarketingToolItem[];
  superDeals: readonly ProductRecord[];
  storedProducts: readonly ProductRecord[];
}

const shown = 3;

/** First come the super deals, then the best sellers, then the supplier's own lists. Empty lists are left out. */
export const getCustomListTiles = ({
  merchantId,
  customList,
  pinakamabentaList,
  superDeals,
  storedProducts,
}: Lists): CustomListTile[] => {
  const isOwn = ({ merchant_id }: { merchant_id?: string | null }) => merchant_id === merchantId;
  const own = storedProducts.filter(isOwn);
  const withProducts = <L extends { ids?: readonly MarketingToolItem[] }>(list: L) => {
    const ids = orderBy(list.ids ?? [], [({ priority }) => toNumber(priority)], ['asc']).map(({ id }) => id);
    return { ...list, idDetails: findStored(own, ids, 'product_template_id').slice(0, shown) };
  };
  return [
    { ...SUPER_DEALS_NAVIGATION_PARAMS, idDetails: superDeals.filter(isOwn).slice(0, shown) },
    withProducts({ ...PINAKAMABENTA_NAVIGATION_PARAMS, ids: [...pinakamabentaList] }),
    ...customList.filter(isOwn).map(withProducts),
  ].filter(({ idDetails }) => idDetails.length > 0);
};
