/** Test ids of what several screens show of products. */
export const catalogTestIds = {
  PRICE_MOVEMENT: { PRICE_UP: 'price-up', PRICE_DOWN: 'price-down', QUICK_ADD: '-quick-add' },
  SHELF_UI: { PRODUCT_CARD: 'product-card' },
} as const;
