import { suggestionBlockTypes } from '@/catalog/rules/recommendations/suggestionBlocks';
import { CustomList } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import type { ProductBlockRecord } from '@/contract/records/suggestion';
import { appStrings } from '@/core/appStrings';
import type { RouteParams } from '@/core/routes';
import { isCrumbo } from '@/core/settings/editions';
import { flashSaleList } from '@/goods/rules/deals/flashSaleList';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { PROMO_ITEMS_NAVIGATION_PARAMS } from './listParameters';

const { SUGGESTION_BLOCK, VIEW_ALL_ITEM, ...types } = suggestionBlockTypes;
const { MerchantSelection } = screenNames;

type ListType = keyof typeof SUGGESTION_BLOCK;
type Catalog = RouteParams<'ProductCatalog'>;

const listTypes: readonly unknown[] = Object.keys(SUGGESTION_BLOCK);
const promoTypes: readonly unknown[] = [types.FLASH_SALE_TYPE, types.SEVEN_AM_FLASH_SALE_TYPE, types.PROMO_BLOCK_TYPE];

/** Decides how the home screen shows the server's suggestion: as a list of products, as deals, or not at all. */
export const getSuggestionKind = ({ type }: ProductBlockRecord) => {
  if (promoTypes.includes(type)) return 'deals';
  const isShown = listTypes.includes(type) && !(type === types.RECO_FOR_YOU_TYPE && isCrumbo());
  return isShown ? 'products' : undefined;
};

// Suggestions that are shown as a list of products

export type PageEntry = ProductRecord | typeof VIEW_ALL_ITEM;

export const isViewAll = (entry: PageEntry): entry is typeof VIEW_ALL_ITEM => entry.id === VIEW_ALL_ITEM.id;

const mostPages = 2;

/** The first products, on two pages at most. The second page ends with a link to all products. */
export const sliceArray = (products: readonly ProductRecord[], size: number): (readonly PageEntry[])[] =>
  Array.from({ length: Math.min(mostPages, Math.ceil(products.length / size)) }, (_, page) => {
    const own = products.slice(page * size, (page + 1) * size);
    return page > 0 && own.length > 1 ? [...own.slice(0, size - 1), VIEW_ALL_ITEM] : own;
  });

/** The name that events use for a suggested list. */
export const suggestionTitle = ({ type }: ProductBlockRecord) => SUGGESTION_BLOCK[type as ListType];

const listScreens = {
  reco_for_you: screenNames.SuggestionBlockRecoForYouActivity,
  custom_list: screenNames.SuggestionBlockCustomListActivity,
  order_again: screenNames.SuggestionBlockOrderAgainActivity,
} as const satisfies Record<ListType, string>;

/** The parameters that open a whole suggested list. If `scrollToId` is set, the list scrolls to that product. */
export const suggestionListParameters = (block: ProductBlockRecord, scrollToId?: string): Catalog => {
  const type = block.type as ListType;
  const ownNames = {
    reco_for_you: CustomList.SuggestionProductBlock,
    custom_list: block.name,
    order_again: CustomList.OrderAgain,
  };
  return {
    screenName: listScreens[type],
    customListName: ownNames[type],
    title: block.name,
    show_timer: false,
    fromScreen: MerchantSelection,
    otherParams: { recommendedProducts: block.products, ...(scrollToId && { scrollToId }) },
    otherScreenParams: { showSearchInput: false },
    banner: block.bannerImage,
    source: PRODUCTS_LIST_SOURCE.SUGGESTION_BLOCK[type],
  };
};

// Suggestions that are shown as deals

export interface PromoProducts {
  products: readonly ProductRecord[];
  /** True if the products are on promotion, but not in a flash sale. */
  isOnSale: boolean;
  isSevenAmDeals: boolean;
}

/** The parameters that open the whole list of deals. */
export const getNavigationParamsForPromoItemsBlock = ({
  products,
  isOnSale,
  isSevenAmDeals,
  fromScreen,
}: PromoProducts & { fromScreen: string }): Catalog => {
  if (isOnSale) return { ...PROMO_ITEMS_NAVIGATION_PARAMS, fromScreen };
  const customListName = isSevenAmDeals ? CustomList.SevenAmDeals : CustomList.FlashSale;
  return {
    ...flashSaleList(products, isSevenAmDeals),
    fromScreen,
    customListName,
    title: customListName,
    screenName: isSevenAmDeals ? screenNames.SevenAmDealsActivity : screenNames.FlashSaleActivity,
    ...(isSevenAmDeals && { description: appStrings.SEVEN_AM_DEALS_DESC2 }),
  };
};
