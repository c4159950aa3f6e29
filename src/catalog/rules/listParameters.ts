import { texts } from '@/catalog/texts';
import { CustomList, FeaturedCategoryID } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { CategoryRecord, CategoryTile } from '@/contract/records/category';
import type { CustomListEntry } from '@/contract/records/marketingTool';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import type { RouteParams } from '@/core/routes';
import { cartBonusCategory } from '@/goods/rules/categories/builtInCategories';
import { GET_PRODUCTS_INPUT_PARAMS, PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { getCategoriesByIds } from './recommendations/categories';

// This file has the parameters for opening the shelf or the catalog. Always use them to open one of these two screens.

type Shelf = RouteParams<'ProductShelfUI'>;
type Catalog = RouteParams<'ProductCatalog'>;

const { SKUActivity } = screenNames;

const plain = { screenName: SKUActivity, title: '', customListName: '', description: '', borderColor: '', banner: '' };

// The shelf

/** Two of the tiles among the categories aren't categories. These are the sources of their products. */
const otherSources: Readonly<Record<string, string>> = {
  [cartBonusCategory.id]: GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID,
  [FeaturedCategoryID]: PRODUCTS_LIST_SOURCE.MY_TOP_ITEMS,
};

/** The parameters that open a category. If `category` is empty, the shelf itself finds the category to open. */
export const categoryParameters = (category: Partial<CategoryRecord>) =>
  ({
    ...plain,
    categoryDetails: category,
    option: category.name ?? '',
    searchQuery: category.name,
    source: otherSources[category.id ?? ''] ?? PRODUCTS_LIST_SOURCE.MP_TAG_ID,
  }) satisfies Shelf;

/**
 * The parameters that open a product's category on its supplier's shelf. If this category isn't known, the first one
 * opens.
 */
export const productPlaceParameters = (
  { tags, merchant_id: merchantId }: ProductRecord,
  categories: readonly CategoryRecord[],
) => ({ ...categoryParameters(getCategoriesByIds(categories, tags)[0] ?? {}), merchantId }) satisfies Shelf;

/** The parameters that open a list from the app's maker. */
export const customListParameters = (list: CustomListEntry) => {
  const { title, customListName, description, borderColor, banner, show_timer, end_time, ids } = list;
  return {
    categoryDetails: list,
    option: title ?? '',
    searchQuery: title,
    screenName: SKUActivity,
    title,
    customListName,
    description,
    borderColor,
    banner: banner ?? undefined,
    show_timer,
    show_vouchers: false,
    customListData: { ids },
    source: PRODUCTS_LIST_SOURCE.CUSTOM_LIST,
    end_time,
  } satisfies Shelf;
};

/** The parameters that open a tile in the grid of categories. The tile is a category or a list. */
export const tileParameters = (tile: CategoryTile): Shelf => {
  const parameters = { ...categoryParameters(tile), show_timer: tile.show_timer };
  if (!tile.isFeaturedCustomList) return { ...parameters, show_vouchers: true, customListData: null };
  return {
    ...parameters,
    banner: tile.banner ?? undefined,
    show_vouchers: false,
    customListData: { ids: tile.ids },
    source: PRODUCTS_LIST_SOURCE.CUSTOM_LIST,
    end_time: tile.end_time,
  };
};

// The catalog

export const brandParameters = (brandId: string) =>
  ({
    categoryDetails: {},
    option: '',
    screenName: SKUActivity,
    customListName: '',
    file: '',
    image: '',
    searchQuery: brandId,
    source: PRODUCTS_LIST_SOURCE.BRAND_ID,
  }) satisfies Catalog;

/** The parameters that open everything that a supplier sells. */
export const supplierParameters = (merchant: MerchantRecord) =>
  ({
    ...plain,
    categoryDetails: merchant,
    activeMerchant: merchant,
    option: merchant.name ?? '',
    searchQuery: merchant.name,
  }) satisfies Catalog;

const builtInList = (source: string, name: string, title = name) =>
  ({ source, screenName: SKUActivity, customListName: name, title }) satisfies Catalog;

export const PINAKAMABENTA_NAVIGATION_PARAMS = builtInList(
  PRODUCTS_LIST_SOURCE.PINAKAMABENTA,
  CustomList.Pinakamabenta,
  texts.BEST_SELLERS,
);
export const SUPER_DEALS_NAVIGATION_PARAMS = builtInList(PRODUCTS_LIST_SOURCE.SUPER_DEALS, CustomList.SuperDeals);
/** Products on promotion that aren't in a flash sale. */
export const PROMO_ITEMS_NAVIGATION_PARAMS = {
  ...builtInList(PRODUCTS_LIST_SOURCE.SUGGESTION_BLOCK.ON_SALE, CustomList.OnSale),
  fromScreen: screenNames.MerchantSelection,
};
export const ORDER_AGAIN_CUSTOM_LIST = {
  ...builtInList(PRODUCTS_LIST_SOURCE.ORDER_AGAIN, CustomList.OrderAgain),
  id: 'order_again',
  option: CustomList.OrderAgain,
  searchQuery: CustomList.OrderAgain,
  categoryDetails: {},
} satisfies Catalog;
