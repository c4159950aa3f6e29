export const testIds = {
  CONFIRM_ORDER_SCREEN: {
    PREFIX: 'confirm-order',
    CONFIRM: 'confirm-order-btn',
    EDIT_CART: 'confirm-order-edit-cart-btn',
    getAppliedPromoTestId: ({ voucher_code = '' }: { voucher_code?: string }, index: string) =>
      `applied-promo-${voucher_code}-${index}`,
  },
  ORDER_DELIVERY_SCREEN: { DELIVERY_DATE: 'delivery-date', CONFIRM: 'confirm-delivery-date-btn' },
  UNAVAILABLE_DELIVERY_DATE: 'unavailable-delivery-date',
  COMPLETE_REQUIREMENTS: 'complete-requirements',
} as const;
