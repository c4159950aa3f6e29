import { loadProducts } from '@/catalog/requests/loadProducts';
import { getOrderedBefore } from '@/catalog/requests/orderAgain';
import type { NextProducts } from '@/catalog/requests/productsRequest';
import { GET_PRODUCTS_INPUT_PARAMS, PRODUCTS_LIST_SOURCE } from '@/catalog/rules/productConstants';
import { sortCustomList } from '@/catalog/rules/products/orders';
import { cartBonusEntry, type ShelfListEntry, toEntries } from '@/catalog/rules/shelf/shelfEntries';
import { cartBonusRecoItems } from '@/contract/catalog';
import type { CategoryRecord } from '@/contract/records/category';
import type { MarketingToolItem } from '@/contract/records/marketingTool';
import { toNumber } from '@/core/values/numbers';
import type { Page } from '@/services/requests/usePages';
import { loadCategory } from './loadCategory';
import type { ShelfPlace } from './loadShelf';

const { PRODUCT_TEMPLATE_ID, MERCHANT_ID } = GET_PRODUCTS_INPUT_PARAMS;
const { MP_TAG_ID, CUSTOM_LIST, PINAKAMABENTA, MY_TOP_ITEMS } = PRODUCTS_LIST_SOURCE;

export interface WantedList {
  /** One of `PRODUCTS_LIST_SOURCE`; without any, all that the supplier sells. */
  source?: string;
  category?: Partial<CategoryRecord>;
  /** The templates of a list that the maker has put together. */
  ids?: readonly MarketingToolItem[];
  merchantId?: string;
  /** Stands beside the categories, in sections. */
  isShelf: boolean;
}

export type ListPlace = ShelfPlace | NextProducts;
type ListPage = Page<ShelfListEntry, ListPlace>;

/** The products of a list that the maker has put together, in its order. */
const loadCustomList = async ({ ids = [], merchantId }: WantedList) => {
  const wanted = ids.map(({ id }) => id);
  const { items } = await loadProducts({ input: PRODUCT_TEMPLATE_ID, wanted, variables: { merchantId } });
  const priorities = new Map(ids.map(({ id, priority }) => [id, toNumber(priority)]));
  return sortCustomList(
    items.map((product) => ({
      ...product,
      customListPriority: priorities.get(product.product_template_id ?? ''),
    })),
  );
};

/** A page of a list of products. */
export const loadList = async (list: WantedList, next?: ListPlace): Promise<ListPage> => {
  const { source, category, merchantId = '', isShelf } = list;
  switch (source) {
    case MP_TAG_ID:
      return category?.id ? loadCategory(category as CategoryRecord, isShelf, next) : { items: [] };
    case CUSTOM_LIST:
    case PINAKAMABENTA:
      return { items: toEntries(await loadCustomList(list)) };
    case MY_TOP_ITEMS:
      return { items: toEntries(await getOrderedBefore({ merchantId: merchantId || undefined })) };
    case PRODUCT_TEMPLATE_ID: {
      // The bonus is the maker's, on any shelf.
      const { items } = await loadProducts({ input: PRODUCT_TEMPLATE_ID, wanted: cartBonusRecoItems });
      return { items: [cartBonusEntry, ...toEntries(items)] };
    }
    default: {
      const page = await loadProducts({ input: MERCHANT_ID, wanted: merchantId }, next as NextProducts | undefined);
      return { items: toEntries(page.items), next: page.next };
    }
  }
};
