/*
 * Checks how a supplier's minimum order decides checkout, free delivery and the state of its card,
 * and that one short line blocks the cart. Amounts sit on a limit or just below it, because
 * reaching a limit exactly is enough.
 */
import {
  getCartMOQStatus,
  getMOQMode,
  hasMetMinimumOrderAmount,
  isCheckoutAllowed,
  MODES,
  MOQSTATES,
  validateProductsMinQtyAddToCart,
} from './minimumOrder';

test.each<[number | undefined, number | undefined, string]>([
  [2000, 50, MODES.MOQ_ONLY],
  [2000, undefined, MODES.MOQ_AND_FREE_DEL],
  [undefined, 50, MODES.NO_MOQ_NO_FREE_DEL],
  [undefined, undefined, MODES.FREE_DEL_ONLY],
])('a minimum of %p with a fee of %p', (minimum_order, shipping_fee, mode) => {
  expect(getMOQMode({ minimum_order, shipping_fee })).toBe(mode);
});

/**
 * With both limits set, 500 opens the checkout and 1500 only gives free delivery. An open order
 * lifts the first limit but not the second, so 499.99 can then be ordered without free delivery.
 */
const shop = { minimum_order: 1500, allowed_checkout_amount: 500 };

test.each<[number, boolean, { checkout: boolean; freeDelivery: boolean }]>([
  [499.99, false, { checkout: false, freeDelivery: false }],
  [499.99, true, { checkout: true, freeDelivery: false }],
  [500, false, { checkout: true, freeDelivery: false }],
  [1500, false, { checkout: true, freeDelivery: true }],
])('goods of %p, with an open order: %p', (amount, hasExistingOrder, { checkout, freeDelivery }) => {
  expect(isCheckoutAllowed(shop, amount, hasExistingOrder)).toBe(checkout);
  expect(hasMetMinimumOrderAmount(shop, amount)).toBe(freeDelivery);
});

test('the minimum order limits the checkout if the supplier sets no other limit', () => {
  // Without `allowed_checkout_amount` the check falls back to `minimum_order`, which may be a
  // text.
  expect(isCheckoutAllowed({ minimum_order: '1500' }, 1499.99)).toBe(false);
  expect([0, 1, 1500].map((amount) => getCartMOQStatus(amount, 1500))).toEqual([
    MOQSTATES.INITIAL,
    MOQSTATES.PROGRESSING,
    MOQSTATES.COMPLETED,
  ]);
});

test('every line needs the minimum quantity of its product', () => {
  // A product without `min_qty` accepts any quantity.
  const line = (quantity: number, min_qty?: number) => ({ quantity, productInfo: { min_qty } });
  expect(validateProductsMinQtyAddToCart([line(6, 6), line(1)])).toBe(true);
  expect(validateProductsMinQtyAddToCart([line(6, 6), line(5, 6)])).toBe(false);
});
