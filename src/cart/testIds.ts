export const testIds = {
  EDIT_CART_SCREEN: { REMOVE_ITEM: 'remove-item', MINUS_QNTY: 'minus-qnty', ADD_QNTY: 'add-qnty' },
  CHECKOUT: 'cart-checkout-btn',
  ADD_ITEMS: 'cart-add-items-btn',
} as const;
