import { type OutOfStockEntry, withOutOfStockMarks } from '@/cart/rules/lines/outOfStock';
import { clearCart } from '@/cart/state/myCartSlice';
import { productsReducers, productsSlice } from '@/catalog/state/productsSlice';
import { dispatch, read } from '@/core/state/store';

export const initiateRemoveToCart = (entries: readonly OutOfStockEntry[]) =>
  dispatch(clearCart(entries.map(({ productInfo }) => productInfo.id)));

/** Lets every screen with these products say that they can't be ordered. */
export const distributeResolvingOOSType = (entries: readonly OutOfStockEntry[]) =>
  dispatch(productsReducers({ products: withOutOfStockMarks(read(productsSlice.selectors.products), entries) }));
