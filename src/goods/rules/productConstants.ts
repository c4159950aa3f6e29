import { iconNames } from '@/contract/names/iconNames';
import { nameTable } from '@/contract/names/nameTable';

/** The ways to ask for a list of products. The first three are also fields of a product. */
export const GET_PRODUCTS_INPUT_PARAMS = {
  ID: 'id',
  PRODUCT_TEMPLATE_ID: 'product_template_id',
  MOTHER_PRODUCT_ID: 'mother_product_id',
  SEARCH_KEYWORD: 'by_keyword',
  MP_TAG_ID: 'by_category_tag',
  IS_NEW: 'by_newness',
  BRAND_ID: 'by_brand',
  CATEGORY_ID: 'by_category',
  MERCHANT_ID: 'by_merchant',
} as const;
export type ProductsInput = (typeof GET_PRODUCTS_INPUT_PARAMS)[keyof typeof GET_PRODUCTS_INPUT_PARAMS];

/** The source of a product list. It decides how the list loads. */
export const PRODUCTS_LIST_SOURCE = {
  MP_TAG_ID: 'list_of_category',
  BRAND_ID: 'list_of_brand',
  CUSTOM_LIST: 'custom_list',
  FLASH_SALE: 'flash_sale',
  MY_TOP_ITEMS: 'my_top_items',
  ORDER_AGAIN: 'order_again_list',
  PINAKAMABENTA: 'pinakamabenta',
  SUPER_DEALS: 'super_deals',
  /** The lists that the server suggests on the home screen, by their kind. */
  SUGGESTION_BLOCK: {
    ON_SALE: 'on_sale',
    reco_for_you: 'block_of_recommendations',
    custom_list: 'block_of_custom_list',
    order_again: 'block_of_earlier_orders',
  },
} as const;

/** The type and the section of a product's picture. Together they decide its size. */
export const IMG_TYPE = nameTable(['products', 'product', 'thumbnail_gallery', 'fakeProduct', 'welcome']);
export const IMG_SECTION = nameTable([
  'product_list',
  'product_item',
  'cart',
  'horizontal_list',
  'custom_list_carousel',
  'welcome',
]);

/** Rows of a product list that aren't products. */
export const catalogListItemTypes = {
  OOS_HEADER: 'OOS_HEADER',
  SUB_CATEGORY: 'SUB_CATEGORY',
  DISCLAIMER: 'DISCLAIMER',
} as const;

export const TAG_NAMESPACE = {
  category: 'category',
  mega_category: 'mega_category',
  subCategory: 'sub_category',
} as const;
/** @public */
export const SUB_CATEGORY_TYPE = { BUNDLES: 'Bundles' } as const;

/** Icons of the button that adds a product to the cart. @public */
export const QUICK_ADD_TO_CART_BUTTON_ASSET = {
  ADD_CART_ICON: iconNames.CART_PLUS,
  EDIT_CART_ICON: iconNames.CART_CIRCLE_CHECKED,
} as const;

/** A product counts as seen after its card was on the screen for this many milliseconds. */
export const VIEWED_PRODUCT_TIMEOUT = 2000;
