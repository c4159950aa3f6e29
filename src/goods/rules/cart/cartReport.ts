import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import type { CartEntries } from '@/contract/records/cart';
import { isFlagEnabled } from '@/core/state/featureFlags';

/** The reason why the app sends the cart to the service. */
export const ECartAction = { UPDATE: 'UPDATE', CHECKOUT: 'CHECKOUT', PLACE_ORDER: 'PLACE_ORDER' } as const;
type CartAction = (typeof ECartAction)[keyof typeof ECartAction];

export interface CartMoment {
  cart: CartEntries;
  previousScreen: string;
  currentScreen: string;
  /** The suppliers of the order that was just placed. */
  checkoutMerchantIds: readonly string[] | null;
}

/** The carts that the app remembers for its next report to the service. */
export interface SentCart {
  /** The cart in the last report. */
  cart?: CartEntries;
  /** The last cart that wasn't empty. The report about an order needs it, because the order has emptied the cart. */
  lastFilled?: CartEntries;
}

export interface CartReport {
  cart: CartEntries;
  action: CartAction;
  checkoutMerchantIds: readonly string[] | null;
}

const { ConfirmOrderActivity, DeliveryDateSelectionActivity, KartActivity, OrderCompleteActivity } = screenNames;
const { QuantitySelectionActivity, SearchBrandCategoryActivity, SKUActivity } = screenNames;

/** When the owner leaves one of these screens, the app sends the cart, because it is probably complete. */
const choosingScreens: readonly string[] = [SearchBrandCategoryActivity, QuantitySelectionActivity, SKUActivity];

/** The report that must be sent now, if any. Each report replaces the service's whole copy of the cart. */
export const dueReport = (moment: CartMoment, sent: SentCart): CartReport | undefined => {
  const { cart, previousScreen, currentScreen, checkoutMerchantIds } = moment;
  const isStillChoosing = previousScreen === SKUActivity && currentScreen === QuantitySelectionActivity;
  if (currentScreen === KartActivity || isStillChoosing) return undefined;

  const isOrdered = currentScreen === OrderCompleteActivity && checkoutMerchantIds !== null;
  const isAtCheckout =
    previousScreen === ConfirmOrderActivity && (isOrdered || currentScreen === DeliveryDateSelectionActivity);
  // With this flag, the owner places the order on this screen, without a screen for the date in between.
  const isConfirming = currentScreen === ConfirmOrderActivity && isFlagEnabled(featureFlagKeys.SIMPLIFY_ORDERING);
  const isDue =
    choosingScreens.includes(previousScreen) || isAtCheckout || isConfirming || currentScreen === OrderCompleteActivity;
  if (sent.cart && !isOrdered && !(cart !== sent.cart && isDue)) return undefined;

  const { CHECKOUT, PLACE_ORDER, UPDATE } = ECartAction;
  const action = isOrdered ? PLACE_ORDER : UPDATE;
  return {
    cart: (isOrdered && sent.lastFilled) || cart,
    action: isAtCheckout ? CHECKOUT : action,
    checkoutMerchantIds: isOrdered ? checkoutMerchantIds : null,
  };
};
