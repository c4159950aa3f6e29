import { CustomList } from '@/contract/catalog';
import { screenNames } from '@/contract/screenNames';

/** What the products of a list are asked for by. */
export const GET_PRODUCTS_INPUT_PARAMS = { PRODUCT_TEMPLATE_ID: 'product_template_id' } as const;

/** What a list of products shows; it tells the list how to load. */
export const PRODUCTS_LIST_SOURCE = {
  MP_TAG_ID: 'list_of_category',
  BRAND_ID: 'list_of_brand',
  CUSTOM_LIST: 'custom_list',
  FLASH_SALE: 'flash_sale',
  PINAKAMABENTA: 'pinakamabenta',
  SUPER_DEALS: 'super_deals',
  SUGGESTION_BLOCK: { ON_SALE: 'on_sale' },
} as const;

const builtInList = (source: string, name: string) => ({
  source,
  screenName: screenNames.SKUActivity,
  customListName: name,
  title: name,
});

export const PINAKAMABENTA_NAVIGATION_PARAMS = builtInList(
  PRODUCTS_LIST_SOURCE.PINAKAMABENTA,
  CustomList.Pinakamabenta,
);
export const SUPER_DEALS_NAVIGATION_PARAMS = builtInList(PRODUCTS_LIST_SOURCE.SUPER_DEALS, CustomList.SuperDeals);
/** Products on promotion beside the flash sales. */
export const PROMO_ITEMS_NAVIGATION_PARAMS = {
  ...builtInList(PRODUCTS_LIST_SOURCE.SUGGESTION_BLOCK.ON_SALE, CustomList.OnSale),
  fromScreen: screenNames.MerchantSelection,
};
