/** Test ids of what several screens show of products. */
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
} as const;
