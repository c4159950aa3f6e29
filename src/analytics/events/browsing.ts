import { screenNameAt } from '@/analytics/screenHistory';
import { send, sender, triggerHook } from './sender';

type Fields = Readonly<Record<string, unknown>>;

export const click_FMCG_category = sender('CLICK_FMCG_CATEGORY', 'FB_MOBILE_CONTENT_VIEW');
/** @public */
export const view_category = sender('VIEW_CATEGORY');
export const click_category = sender('CLICK_CATEGORY');
export const exit_category = sender('EXIT_CATEGORY');
/** @public */
export const view_custom_category = sender('VIEW_CUSTOM_CATEGORY');
export const view_custom_category_list = sender('VIEW_CUSTOM_CATEGORY_LIST');
export const click_custom_category = sender('CLICK_CUSTOM_CATEGORY');
export const view_featured_category = sender('VIEW_FEATURED_CATEGORY');
export const click_featured_category = sender('CLICK_FEATURED_CATEGORY');
export const view_custom_list = sender('VIEW_CUSTOM_LIST');
export const api_item_list_loaded = sender('API_ITEM_LIST_LOADED');
/** @public */
export const select_merchant_group = sender('SELECT_MERCHANT_GROUP');

export const view_item_quickadd = sender('VIEW_ITEM_QUICKADD');
export const view_item_screen = sender('VIEW_ITEM_SCREEN');
export const view_product_engaged = sender('VIEW_PRODUCT_ENGAGED');
export const click_item_card = sender('CLICK_ITEM_CARD');
export const click_promoted_item_on_list = sender('CLICK_PROMOTED_ITEM_ON_LIST');

export const enter_FMCG_search = sender('ENTER_FMCG_SEARCH');
export const enter_search = sender('ENTER_SEARCH');
export const view_search_results = sender('VIEW_SEARCH_RESULTS');
export const no_search_result = sender('NO_SEARCH_RESULT');
export const click_suggested_search = sender('CLICK_SUGGESTED_SEARCH');
export const click_search_filter = sender('CLICK_SEARCH_FILTER');

export const view_1ws_component = sender('VIEW_1WS_COMPONENT');
/** @public */
export const click_1ws_component = sender('CLICK_1WS_COMPONENT');

const itemCardEvents = {
  clickItemCardEvent: click_item_card,
  clickPromotedItemOnListEvent: click_promoted_item_on_list,
};
/** The events for a press on a product card. Promoted products have an event of their own. @public */
export const useItemCardEvents = () => itemCardEvents;

/** @public */
export const useClickNavBarItem = triggerHook('runEventClickNavBarItem', (name: string, otherParams: Fields = {}) =>
  send('CLICK_NAV_BAR_ITEM', { 'Nav Bar Clicked': name, ...otherParams }),
);

export const select_merchant = triggerHook(
  'runEventSelectMerchant',
  ({ merchant_id = '', merchant_name = '', ...others }: Fields = {}) =>
    send('SELECT_MERCHANT', { merchant_id, merchant_name, ...others }),
);

interface MerchantSwitch {
  previous_merchant_id?: unknown;
  previous_merchant_name?: unknown;
  current_merchant_id?: unknown;
  current_merchant_name?: unknown;
  is_first_time_switch?: unknown;
  current_screen_name?: unknown;
}

export const switch_merchant = triggerHook('runEventSwitchMerchant', (merchants: MerchantSwitch) =>
  send('SWITCH_MERCHANT', {
    previous_merchant_id: merchants.previous_merchant_id,
    previous_merchant_name: merchants.previous_merchant_name,
    current_merchant_id: merchants.current_merchant_id,
    current_merchant_name: merchants.current_merchant_name,
    is_first_time_switch: merchants.is_first_time_switch,
    current_screen_name: merchants.current_screen_name,
  }),
);

export const search_keyword = triggerHook(
  'runEventSearchKeyword',
  ({ searchString = '', otherParams }: { searchString?: string; otherParams?: object } = {}) =>
    send('SEARCH_KEYWORD', { searchString, ...otherParams }, 'FB_MOBILE_SEARCH'),
);

export const useClickFMCGSuggestedSearch = triggerHook(
  'runClickFmcgSuggestedSearch',
  sender('CLICK_FMCG_SUGGESTED_SEARCH', 'FB_MOBILE_CONTENT_VIEW'),
);

interface CategoryListView {
  merchant_id?: string | number;
  name_of_category_viewed?: string;
  merchants?: readonly { id?: string; code?: string; name?: string }[] | null;
  screenName?: string;
  otherParams?: object;
}

export const view_category_list = triggerHook(
  'runEventViewCategoryList',
  ({
    merchant_id = '',
    name_of_category_viewed = '',
    merchants,
    screenName = '',
    otherParams,
  }: CategoryListView = {}) =>
    send('VIEW_CATEGORY_LIST', {
      name_of_category_viewed,
      merchant_id,
      current_screen_name: screenNameAt(
        merchants?.find(({ id }) => String(id) === String(merchant_id)) ?? {},
        screenName,
      ),
      ...otherParams,
    }),
);

interface RecommendedProductInSearch {
  category?: unknown;
  searchQuery?: unknown;
  price?: unknown;
  index?: unknown;
  productName?: unknown;
  productId?: unknown;
  cartSize?: unknown;
  cartItemsCount?: unknown;
  current_screen_name?: unknown;
}

export const useClickRecommendedProductInSearch = triggerHook(
  'runEventClickRecommendedProductInSearch',
  ({
    category = '',
    searchQuery = '',
    price = '',
    index = '',
    productName = '',
    productId = '',
    cartSize = '',
    cartItemsCount = '',
    current_screen_name,
  }: RecommendedProductInSearch = {}) =>
    send('CLICK_RECOMMENDED_PRODUCT_IN_SEARCH', {
      Category: category,
      'Search Query': searchQuery,
      Price: price,
      Position: index,
      'Product Name': productName,
      'product ID': productId,
      'Cart Size': cartSize,
      cart_items_count: cartItemsCount,
      current_screen_name,
    }),
);

export const view_SKU_list = sender('VIEW_SKU_LIST');

interface Browsing {
  name_of_category_viewed?: unknown;
  merchant_id?: unknown;
  carousel_item_list?: unknown;
  restParams?: object;
}

/** @public */
export const browse_carousel = triggerHook(
  'runEventBrowseCarousel',
  ({
    name_of_carousel = '',
    merchant_id = '',
    name_of_category_viewed = '',
    carousel_item_list = '',
    highest_index_visible = '',
    restParams,
  }: Browsing & { name_of_carousel?: unknown; highest_index_visible?: unknown } = {}) =>
    send('BROWSE_CAROUSEL', {
      name_of_carousel,
      merchant_id,
      name_of_category_viewed,
      carousel_item_list,
      highest_index_visible,
      ...restParams,
    }),
);

export const browse_screen = triggerHook(
  'runEventBrowseScreen',
  ({
    screenName = '',
    name_of_category_viewed = '',
    scroll_depth = '',
    merchant_id = '',
    carousel_item_list = '',
    restParams,
  }: Browsing & { screenName?: string; scroll_depth?: unknown } = {}) =>
    send('BROWSE_SCREEN', {
      screen_name: screenName,
      name_of_category_viewed,
      scroll_depth,
      merchant_id,
      carousel_item_list,
      ...restParams,
    }),
);
