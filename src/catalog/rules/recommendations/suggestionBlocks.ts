import { texts } from '@/catalog/texts';
import type { CustomListEntry } from '@/contract/records/marketingTool';
import type { SuggestionBlock } from '@/contract/records/suggestion';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';

/** Names and settings for the suggested products on the home screen. */
export const suggestionBlockTypes = {
  RECO_FOR_YOU_TYPE: 'reco_for_you',
  CUSTOM_LIST_TYPE: 'custom_list',
  ORDER_AGAIN_TYPE: 'order_again',
  FLASH_SALE_TYPE: 'flash_sale',
  SEVEN_AM_FLASH_SALE_TYPE: '7am_flash_sale',
  PROMO_BLOCK_TYPE: 'promo_block',
  /** The names of the lists in events. */
  SUGGESTION_BLOCK: { reco_for_you: 'Reco_For_You', custom_list: 'Custom_List', order_again: 'Order_Again' },

  SUGGESTION_BLOCK_PARAMS: ['promotions', 'upcoming_promotions', 'merchant_nudge'],
  SUGGESTION_PRODUCT_BLOCK: ['product_block'],
  YUMBRA_SUGGESTION_BLOCK_PARAMS: ['product_block', 'promotions', 'upcoming_promotions'],

  PRODUCT_PER_ARRAY: 10,
  /** An entry on a page of products. It opens the list of all products. */
  VIEW_ALL_ITEM: { type: 'view-all', id: 'view-all' },
  VIEW_ALL: appStrings.VIEW_ALL,
} as const;

/** The ids of the mother products in a list on the home screen, and texts for such lists. @public */
export const customListConstants = {
  PRODUCT_MP_IDS: envConfig.production ? ['460', '84', '620'] : ['16', '3079', '611'],
  TYPE_NAME_VIEW_MORE: 'View More',
  VIEW_ALL_PRODUCTS_LABEL: texts.VIEW_ALL_PRODUCTS,
  GET_BY_LABEL: texts.GET_BY,
} as const;

/** Changes the suggested products into a custom list, because the edition Yumbra shows them among its custom lists. */
export const translateProductBlockToCustomList = (
  block: NonNullable<SuggestionBlock['product_block']>,
): CustomListEntry => ({
  id: block.id ?? '',
  title: block.name,
  screen: block.name,
  customListName: block.name,
  banner: block.bannerImage,
  borderColor: block.borderColor,
  ids: block.productIds?.map((entry) => ({ ...entry })),
  merchant_id: block.merchant,
});
