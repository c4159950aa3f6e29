/** Test ids of product parts that several screens show. */
export const catalogTestIds = {
  PRICE_MOVEMENT: { PRICE_UP: 'price-up', PRICE_DOWN: 'price-down', QUICK_ADD: '-quick-add' },
  SHELF_UI: {
    SHELF: 'shelf',
    SHELF_CATEGORY: 'shelf-category',
    PRODUCT_CARD: 'product-card',
    CHECKOUT: 'shelf-checkout-btn',
    QUICK_CHECKOUT: 'quick-checkout',
  },
  PRODUCT_DETAILS_SCREEN: {
    PRODUCT_DETAILS: 'product-details',
    ADD_TO_CART_BUTTON: 'add-to-cart',
    MINUS_BUTTON: 'pack-minus',
    PLUS_BUTTON: 'pack-plus',
  },
  SEARCH_SCREEN: {
    SEARCH_PRODUCTS: 'search',
    SEARCH_DEFAULT: 'search-',
    SUGGESTION_ITEM: 'suggestion',
    RECENT_SEARCHES: 'recent',
    TRENDING_SEARCHES: 'trending',
  },
  vudarurHome: {
    BANNER: 'supplier-banners',
    BONVERA_VOUCHERS: 'supplier-vouchers',
    CATEGORIES_HEADER: 'categories-header',
  },
  orderAgainCarousel: { HEADER: 'order-again-header', VIEW_MORE: 'order-again-more', SKU: 'order-again-product' },
  MERCHANT_LISTING_PAGE: {
    SCREEN_HEADER: 'suppliers-header',
    MERCHANT_CARD: 'supplier',
    FEATURED_PRODUCT_SKU: 'featured-product',
    ADD_MORE_AND_CHECKOUT_CAROUSEL: { HEADER: 'carts-header', CAROUSEL_ITEM: 'supplier-cart' },
  },
} as const;
