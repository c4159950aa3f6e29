import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { handleProcessToUpdateCart } from '@/goods/rules/cart/lines/refreshedEntries';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { putChangedEntries } from '@/goods/state/putChangedEntries';
import { upsertCartHandler } from './upsertCartHandler';

/** Updates the cart with newer records of its products. Their quantities stay, unless the stock is lower now. */
export const handleUpdateCart = async (products: readonly ProductRecord[]) => {
  const cartProducts = read(myCartSlice.selectors.objProductList);
  const data = handleProcessToUpdateCart({ products, cartProducts });
  await upsertCartHandler({ data, successAddToCartCallback: () => putChangedEntries(data) });
};

/** Returns the products of a screen with their quantities in the cart. It also updates the prices in the cart. */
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
