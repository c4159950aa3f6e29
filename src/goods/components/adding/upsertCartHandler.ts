import type { CartEntries, CartProductEntry } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { emitAppEvent, productRefreshEvents } from '@/core/events';
import { read } from '@/core/state/store';
import { toNumber } from '@/core/values/numbers';
import { canBeOrdered } from '@/goods/rules/cart/lines/refreshedEntries';
import { isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { getFilteredProducts } from '@/goods/rules/products/packs';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { hasCurrentPrice } from '@/goods/state/products/storeProducts';
import { productsSlice } from '@/goods/state/productsSlice';
import { texts } from '@/goods/texts';
import { recordError } from '@/platform/vendors/crashReports';
import { Toast } from '@/ui/overlays/Toast';

interface NewEntries {
  /** The new entries, by product id. */
  data: CartEntries;
  /** Puts the entries into the cart. It never runs if one of the entries can't be ordered. */
  successAddToCartCallback: () => unknown;
  /** If true, a message tells the owner about a failure. */
  hasToast?: boolean;
}

/**
 * True if a screen may have put goods into the cart at an old price, for example at the price that an earlier run has
 * saved. `before` is the cart without the new entries.
 */
const mayBeOld = (data: CartEntries, before: CartEntries) =>
  getFilteredProducts(read(productsSlice.selectors.products), Object.keys(data), 'id').some(
    (stored) =>
      toNumber(data[stored.id]?.productInfo.price) !== toNumber(stored.price) ||
      (!before[stored.id] && !hasCurrentPrice(stored)),
  );

const isAccepted = ({ merchant_id, productInfo }: CartProductEntry) =>
  Boolean(merchant_id && productInfo.id) && (isItemUptradeBundle(productInfo) || canBeOrdered(productInfo));

/** All new goods enter the cart through this function. It never throws. */
export const upsertCartHandler = async ({ data, successAddToCartCallback, hasToast = false }: NewEntries) => {
  const tell = (message: string) => {
    if (hasToast) Toast({ message });
  };
  if (!Object.values(data).every(isAccepted)) return tell(texts.UNABLE_TO_ADD_TO_CART);
  const before = read(myCartSlice.selectors.objProductList);
  try {
    await successAddToCartCallback();
    if (mayBeOld(data, before)) emitAppEvent(productRefreshEvents.onRefreshProductsCart);
  } catch (error) {
    recordError(error);
    tell(appStrings.SOMETHING_WENT_WRONG);
  }
};
