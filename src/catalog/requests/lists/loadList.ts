import { loadBonusProducts } from '@/catalog/requests/bonusProducts';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { getOrderedBefore } from '@/catalog/requests/orderAgain';
import type { NextProducts } from '@/catalog/requests/productsRequest';
import { getOrderAgainProducts } from '@/catalog/rules/orderAgain';
import { cartBonusEntry, type ShelfListEntry, toEntries } from '@/catalog/rules/shelf/shelfEntries';
import { orderAgainCarouselSlice } from '@/catalog/state/orderAgainCarouselSlice';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import type { CategoryRecord } from '@/contract/records/category';
import type { MarketingToolItem } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { GET_PRODUCTS_INPUT_PARAMS, PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { sortCustomList, sortProductsByOOS } from '@/goods/rules/products/orders';
import { productsSlice } from '@/goods/state/productsSlice';
import type { Page } from '@/services/requests/usePages';
import { type CategoryPlace, loadCategory } from './loadCategory';
import { loadPromoted } from './loadPromoted';

const { PRODUCT_TEMPLATE_ID, MERCHANT_ID, BRAND_ID } = GET_PRODUCTS_INPUT_PARAMS;
const { SUGGESTION_BLOCK, ...sources } = PRODUCTS_LIST_SOURCE;

export interface WantedList {
  /** One of `PRODUCTS_LIST_SOURCE`. Without it, the list has everything that the supplier sells. */
  source?: string;
  category?: Partial<CategoryRecord>;
  /** The ids of the products, if the app's maker has chosen the products of this list. */
  ids?: readonly MarketingToolItem[];
  brandId?: string;
  merchantId?: string;
  /** True if the list is shown next to the categories, in sections. */
  isShelf?: boolean;
}

export type ListPlace = CategoryPlace | NextProducts;
type ListPage = Page<ShelfListEntry, ListPlace>;

const ranked = (
  products: readonly ProductRecord[],
  ids: readonly MarketingToolItem[],
  key: 'id' | 'product_template_id',
) => {
  const ranks = new Map(ids.map(({ id, priority }) => [id, toNumber(priority)]));
  return products.map((product) => ({ ...product, customListPriority: ranks.get(product[key] ?? '') }));
};

/** Loads the products with these ids. Each product gets the `priority` of its id. */
const loadRanked = async (ids: readonly MarketingToolItem[], merchantId?: string) => {
  const wanted = ids.map(({ id }) => id);
  const { items } = await loadProducts({ input: PRODUCT_TEMPLATE_ID, wanted, variables: { merchantId } });
  return ranked(items, ids, 'product_template_id');
};

const inStock = (products: readonly ProductRecord[]) => products.filter((product) => !product.isTotalOutOfStock);

/** A page of a list of products. Lists of deals get an empty page, because they are made from stored products. */
export const loadList = async (list: WantedList, next?: ListPlace): Promise<ListPage> => {
  const { source, category, ids = [], brandId = '', merchantId, isShelf = false } = list;
  const all = (products: readonly ProductRecord[]): ListPage => ({ items: toEntries(products) });
  const paged = async (input: typeof BRAND_ID | typeof MERCHANT_ID, wanted: string): Promise<ListPage> => {
    const page = await loadProducts({ input, wanted }, next as NextProducts | undefined);
    return { items: toEntries(page.items), next: page.next };
  };
  switch (source) {
    case sources.MP_TAG_ID:
      return category?.id
        ? loadCategory(category as CategoryRecord, isShelf, next as CategoryPlace | undefined)
        : { items: [] };
    case sources.BRAND_ID:
      return paged(BRAND_ID, brandId);
    case sources.CUSTOM_LIST:
    case sources.PINAKAMABENTA:
      return all(sortCustomList(await loadRanked(ids, merchantId)));
    case sources.MY_TOP_ITEMS:
      return all(await getOrderedBefore({ merchantId }));
    case sources.ORDER_AGAIN: {
      await getOrderedBefore({ skuLimit: 100 });
      const storedProducts = read(productsSlice.selectors.products);
      const { all: orderAgainCarouselProducts } = read(orderAgainCarouselSlice.selectors.orderAgainCarouselProducts);
      return all(inStock(getOrderAgainProducts({ storedProducts, orderAgainCarouselProducts })));
    }
    case sources.FLASH_SALE:
    case sources.SUPER_DEALS:
    case SUGGESTION_BLOCK.ON_SALE:
      await loadPromoted();
      return { items: [] };
    case SUGGESTION_BLOCK.reco_for_you:
    case SUGGESTION_BLOCK.custom_list: {
      const { productIds = [], merchant } = read(suggestionProductBlockSlice.selectors.productBlock);
      const products = await loadRanked(productIds, merchant);
      return all(source === SUGGESTION_BLOCK.custom_list ? sortCustomList(products) : sortProductsByOOS(products));
    }
    case SUGGESTION_BLOCK.order_again: {
      const { productIds = [], products = [] } = read(suggestionProductBlockSlice.selectors.productBlock);
      return all(
        orderBy(ranked(products, productIds, 'id'), ['customListPriority', 'isTotalOutOfStock'], ['asc', 'asc']),
      );
    }
    case PRODUCT_TEMPLATE_ID: {
      const { items } = await loadBonusProducts();
      return { items: [cartBonusEntry, ...toEntries(items)] };
    }
    default:
      return paged(MERCHANT_ID, merchantId ?? '');
  }
};
