import type { CartEntries, CartProductEntry } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { canBeOrdered } from '@/goods/rules/cart/lines/refreshedEntries';
import { isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { texts } from '@/goods/texts';
import { recordError } from '@/platform/vendors/crashReports';
import { Toast } from '@/ui/overlays/Toast';

interface NewEntries {
  /** By the id of the product. What is set to 0 isn't among them: the cart's line stays as it is. */
  data: CartEntries;
  /** Puts them into the cart. Called once, or not at all when they can't be ordered. */
  successAddToCartCallback: () => unknown;
  /** The owner hears of a failure. */
  hasToast?: boolean;
}

const isAccepted = ({ merchant_id, productInfo }: CartProductEntry) =>
  Boolean(merchant_id && productInfo.id) && (isItemUptradeBundle(productInfo) || canBeOrdered(productInfo));

/** Every way of putting goods into the cart goes through here. It never fails to its caller. */
export const upsertCartHandler = async ({ data, successAddToCartCallback, hasToast = false }: NewEntries) => {
  const tell = (message: string) => {
    if (hasToast) Toast({ message });
  };
  if (!Object.values(data).every(isAccepted)) return tell(texts.UNABLE_TO_ADD_TO_CART);
  try {
    await successAddToCartCallback();
  } catch (error) {
    recordError(error);
    tell(appStrings.SOMETHING_WENT_WRONG);
  }
};
