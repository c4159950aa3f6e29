import type { CartProductEntry } from '@/contract/records/cart';
import { addToCart, clearCart, myCartSlice, purgeCart, removeFromCart } from './myCartSlice';

const entry = (quantity: number, more = {}) => ({ quantity, ...more }) as CartProductEntry;
const cart = { ...myCartSlice.initialState, isCartLoading: false, objProductList: { 7: entry(5, { addedAt: '1' }) } };
const left = (action: ReturnType<typeof purgeCart>) => myCartSlice.reducer(cart, action).objProductList;

test.each([
  ['a product that is there already is replaced whole', addToCart({ 7: entry(1) }), { 7: entry(1) }],
  ['an empty list adds nothing', addToCart([]), cart.objProductList],
  ['a removal without a product removes nothing', removeFromCart({}), cart.objProductList],
  ['products that are not there are passed over', clearCart(['8', '7']), {}],
])('%s', (_, action, expected) => {
  expect(left(action)).toEqual(expected);
});

test('a purged cart waits for a refresh, like a new cart', () => {
  expect(myCartSlice.reducer(cart, purgeCart())).toEqual(myCartSlice.initialState);
});
