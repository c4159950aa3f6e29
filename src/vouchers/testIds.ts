export const testIds = {
  ALL_VOUCHERS_SCREEN: {
    CART_BTN: 'all-vouchers-cart',
    TOC_PROMO_CARD_CONTAINER: 'toc-promo-card-container',
    CHECK_ICON: 'toc-promo-check-icon',
    TOC_PROMO: 'toc-promo',
    PROMO_CARD: 'promo-card',
    SUPER_DEALS_APPLY_BTN: 'super-deals-apply-btn',
  },
  NEAREST_VOUCHERS_SCREEN: { ORDER_BTN: 'nearest-vouchers-order-btn' },
  VOUCHER_DETAILS_SCREEN: { CART_BTN: 'voucher-details-cart' },
} as const;
