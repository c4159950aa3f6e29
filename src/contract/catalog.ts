/** Names of the product lists that the app makes itself. */
export const CustomList = {
  SevenAmDeals: '7 AM Deals',
  OnSale: 'On Sale',
  Pinakamabenta: 'Pinakamabenta',
  SuperDeals: 'Super Deals',
  FlashSale: 'Flash Sale',
  OrderAgain: 'Order Again',
  SuggestionProductBlock: 'Suggestion Product Block',
} as const;

/**
 * The list of daily deals from the app's maker. When an owner leaves this list, the app offers a chat. In the chat, the
 * maker announces the next deals.
 */
export const DAILY_DEALS_CUSTOMLIST = 'Daily Deals';

/** Stands in place of a supplier's id if a list has products of several suppliers. */
export const CUSTOM_LIST_MULTIPLE = 'multiple';

/** The parts of the app that show how many coins a product gives. */
export const BonusCoinSource = {
  BUY_RECOMMENDATIONS: 'buy_recommendations',
  CART: 'cart',
  CATALOG: 'catalog',
  CONFIRM_ORDER: 'confirm_order',
  FLASH_SALE_ITEM: 'flash_sale_item',
  ONLINE_SHOPPING: 'online_shopping',
  ORDER_AGAIN_ITEM: 'order_again_item',
  ORDERING: 'ordering',
  RECOMMENDED: 'recommended',
  VANTIRO_RECOMMENDATION: 'vantiro_recommendation',
} as const;

export const CATEGORY_NAMESPACES = { MEGA_CATEGORY: 'mega_category' } as const;
export const FeaturedMegaCategoryID = 'featured-mega-category';
export const FeaturedCategoryID = 'my-top-items';

export const ContentCardType = {
  PRICE_UP: 'PRICE UP',
  PRICE_DOWN: 'PRICE DOWN',
  FLASH_SALE: 'FLASH SALE',
  SEVEN_AM_FLASH_SALE: '7AM FLASH SALE',
  CONFIG: 'CONFIG',
  SUPPLIER_VOUCHER: 'SUPPLIER VOUCHER',
  PILL: 'PILL',
} as const;

export const PRICE_DETAILS_ORIENTATION = { VERTICAL: 'vertical', HORIZONTAL: 'horizontal' } as const;
export const RecommendationsSource = { ORDER_HOME: 'order_home' } as const;
export const FREE_DELIVERY_NOTE_SOURCE = { CARTS: 'carts', CART: 'cart', CONFIRM: 'confirm' } as const;
export const PRE_CHECKOUT_UPTRADE_BOTTOMSHEET = 'pre_checkout_uptrade';
/** @public */
export const PRE_CHECKOUT_BOTTOM_SHEET_SOURCES = { CARTS: 'carts', CART: 'cart' } as const;

/** Kinds of lists, cards and banners from the app's maker. The values are the server's names. */
export const TYPES = {
  CUSTOM_LIST: 'CUSTOM LIST',
  CONTENT_CARD: 'CONTENT CARD',
  PINAKAMABENTA: 'PINAKAMABENTA',
  WHATS_NEW: 'WHATS_NEW',
  E_KALYO_BANNER: 'E_KALYO_BANNER',
  GENERIC_BANNER: 'GENERIC_BANNER',
  NEXT_ACTION_NUDGE: 'NEXT_ACTION_NUDGE',
} as const;
/** The parts of the app that show lists, cards and banners from the app's maker. */
export const LOCATIONS = { HOMESCREEN: 'homeScreen', TOKARA: 'tokara' } as const;
/** Fields of the answer that hold the cursor for the next page. */
export const CURSOR_TYPES = { CUSTOM_LIST_CURSOR: 'custom list_cursor', WHATS_NEW_CURSOR: 'whats_new_cursor' } as const;

// The parts of the app that show banners and cards from the app's maker
export const BANNER_LOCATIONS = { CRMStoriesHomepage: 'crm_stories_homepage' } as const;
export const WhatsNewSection = {
  type: 'WHATS_NEW',
  location: { homeScreen: 'homeScreen', buyLandingPage: 'buyLandingPage' },
} as const;
export const SEVEN_AM_CONTENT_CARD_LOCATIONS = {
  ACCOUNT_OPTIONS: 'account_options',
  SEARCH_RECOMMENDATIONS: 'search_recommendations',
} as const;

// The app offers these products until the server recommends others. The ids come from the server.

/** Product families for the home screen: one short row and one long row. */
export const defaultProducts = {
  short: ['10000', '10210', '10400', '11200', '10700', '10910'],
  long: [
    '10000',
    '10210',
    '10400',
    '11200',
    '10700',
    '10910',
    '10500',
    '10600',
    '10800',
    '11001',
    '11100',
    '11300',
    '11400',
    '11500',
    '11600',
  ],
} as const;

/** Products that count towards the cart bonus. The app recommends them to the owner. */
export const cartBonusRecoItems = [
  '00000000-0000-4000-8000-000000100000',
  '00000000-0000-4000-8000-000000102100',
  '00000000-0000-4000-8000-000000104000',
  '00000000-0000-4000-8000-000000105000',
  '00000000-0000-4000-8000-000000107000',
  '00000000-0000-4000-8000-000000109100',
  '00000000-0000-4000-8000-000000110010',
  '00000000-0000-4000-8000-000000112000',
  '00000000-0000-4000-8000-000000114000',
] as const;
