import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { handleProcessToUpdateCart } from '@/goods/rules/cart/lines/refreshedEntries';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { putChangedEntries } from '@/goods/state/putChangedEntries';
import { upsertCartHandler } from './upsertCartHandler';

/** Takes newer records of products that are in the cart already. Their quantities stay. */
export const handleUpdateCart = async (products: readonly ProductRecord[]) => {
  const cartProducts = read(myCartSlice.selectors.objProductList);
  const data = handleProcessToUpdateCart({ products, cartProducts });
  await upsertCartHandler({ data, successAddToCartCallback: () => putChangedEntries(data) });
};

/** Products that a screen is about to show, with the quantities that the cart has of them. The cart takes them over. */
export const updateCartWithLatestData = (products: readonly ProductRecord[]): ProductRecord[] => {
  const cart = read(myCartSlice.selectors.objProductList);
  const inCart = products.filter(({ id }) => cart[id]);
  if (inCart.length > 0) handleUpdateCart(inCart);
  return products.map((product) => ({
    quantity: 0,
    ...product,
    ...(cart[product.id] && { quantity: cart[product.id]!.quantity }),
  }));
};
