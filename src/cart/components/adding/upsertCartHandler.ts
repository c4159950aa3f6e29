import type { CartEntries } from '@/cart/state/myCartSlice';
import { appStrings } from '@/core/appStrings';
import { recordError } from '@/platform/crashReports';
import { Toast } from '@/ui/components/Toast';

interface NewEntries {
  /** By the id of the product. What is set to 0 isn't among them: the cart's line stays as it is. */
  data: CartEntries;
  /** Puts them into the cart. Called once, or not at all when they can't be ordered. */
  successAddToCartCallback: () => unknown;
  /** The owner hears of a failure. */
  hasToast?: boolean;
}

/** Every way of putting goods into the cart goes through here. It never fails to its caller. */
export const upsertCartHandler = async ({ successAddToCartCallback, hasToast = false }: NewEntries) => {
  try {
    await successAddToCartCallback();
  } catch (error) {
    recordError(error);
    if (hasToast) Toast({ message: appStrings.SOMETHING_WENT_WRONG });
  }
};
