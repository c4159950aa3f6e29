import { loadProducts } from '@/catalog/requests/loadProducts';
import type { ProductRecord } from '@/contract/records/product';
import { dispatch, followStore, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { withWholeSizes } from '@/core/values/textHelpers';
import { handleProcessToUpdateCart, productIdsOf, withdrawnEntries } from '@/goods/rules/cart/lines/refreshedEntries';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { updateDataContext } from '@/goods/state/dataContext';
import { clearCart, myCartSlice, setCartLoading } from '@/goods/state/myCartSlice';
import { putChangedEntries } from '@/goods/state/putChangedEntries';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { texts } from '@/goods/texts';
import { Toast } from '@/ui/overlays/Toast';

const currentCart = () => read(myCartSlice.selectors.objProductList);

/**
 * Waits until the promotions have loaded. When the app starts, they load last. Without them, the cart would lose its
 * discounts for a while.
 */
const promotionsCame = () =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (read(vouchersSlice.selectors.vouchersLoading)) return;
      stop?.();
      resolve();
    };
    const stop = followStore(check);
    check();
  });

/** With more names, the message would cover the screen. */
const mostNamed = 3;

/**
 * Updates the prices of `products` in the cart. Goods that can't be ordered any more are removed from the cart, and the
 * owner is told.
 */
export const updatedPricesInCart = (products: readonly ProductRecord[], withdrawnIds: readonly string[] = []) => {
  const cartProducts = currentCart();
  const withdrawn = withdrawnEntries({ products, cartProducts, withdrawnIds });
  if (withdrawn.length > 0) dispatch(clearCart(withdrawn));
  putChangedEntries(handleProcessToUpdateCart({ products, cartProducts: currentCart() }));

  const left = currentCart();
  const takenOut = Object.values(cartProducts).flatMap(({ quantity, productInfo: { id, display_name, size } }) => {
    const name = withWholeSizes(display_name, size);
    if (!left[id]) return name;
    return left[id].quantity < quantity ? `${quantity - left[id].quantity} x ${name}` : [];
  });
  if (!takenOut.length) return;
  const others = takenOut.length > mostNamed ? ', …' : '';
  const message = texts.takenOut(`${takenOut.slice(0, mostNamed).join(', ')}${others}`);
  Toast({ message, kind: 'note', isShort: false });
};

/**
 * Updates the cart to the current prices. Returns false if the update failed. Until the first update has ended, the
 * cart counts as loading.
 */
export const refreshCart = async () => {
  let isFresh = true;
  if (!isEmpty(currentCart())) {
    await promotionsCame();
    updateDataContext({ getProductsLoading: true });
    try {
      const wanted = productIdsOf(Object.values(currentCart()));
      const { items, withdrawnIds } = await loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.ID, wanted });
      updatedPricesInCart(items, withdrawnIds);
    } catch {
      // The request has already reported the failure. The cart stays as it is.
      isFresh = false;
    }
    updateDataContext({ getProductsLoading: false });
  }
  dispatch(setCartLoading(false));
  return isFresh;
};
