import { screenNames } from '@/contract/names/screenNames';
import type { CartEntries } from '@/contract/records/cart';

/** Why the service is sent the cart. */
export const ECartAction = { UPDATE: 'UPDATE', CHECKOUT: 'CHECKOUT', PLACE_ORDER: 'PLACE_ORDER' } as const;
type CartAction = (typeof ECartAction)[keyof typeof ECartAction];

export interface CartMoment {
  cart: CartEntries;
  previousScreen: string;
  currentScreen: string;
  /** The suppliers of the order that was just placed. */
  checkoutMerchantIds: readonly string[] | null;
}

/** What has been sent in this session. */
export interface SentCart {
  /** The cart as it was at the last report. */
  cart?: CartEntries;
  /** The last one that held something: what was ordered has left the cart when the order is reported. */
  lastFilled?: CartEntries;
}

export interface CartReport {
  cart: CartEntries;
  action: CartAction;
  checkoutMerchantIds: readonly string[] | null;
}

const { ConfirmOrderActivity, DeliveryDateSelectionActivity, KartActivity, OrderCompleteActivity } = screenNames;
const { QuantitySelectionActivity, SearchBrandCategoryActivity, SKUActivity } = screenNames;

/** Whoever leaves one of these has mostly ended choosing. */
const choosingScreens: readonly string[] = [SearchBrandCategoryActivity, QuantitySelectionActivity, SKUActivity];

/** The report that is due now, if any. The service keeps a copy of the cart, which each report replaces whole. */
export const dueReport = (moment: CartMoment, sent: SentCart): CartReport | undefined => {
  const { cart, previousScreen, currentScreen, checkoutMerchantIds } = moment;
  const isStillChoosing = previousScreen === SKUActivity && currentScreen === QuantitySelectionActivity;
  if (currentScreen === KartActivity || isStillChoosing) return undefined;

  const isOrdered = currentScreen === OrderCompleteActivity && checkoutMerchantIds !== null;
  const isAtCheckout =
    previousScreen === ConfirmOrderActivity && (isOrdered || currentScreen === DeliveryDateSelectionActivity);
  const isDue = choosingScreens.includes(previousScreen) || isAtCheckout || currentScreen === OrderCompleteActivity;
  if (sent.cart && !isOrdered && !(cart !== sent.cart && isDue)) return undefined;

  const { CHECKOUT, PLACE_ORDER, UPDATE } = ECartAction;
  const action = isOrdered ? PLACE_ORDER : UPDATE;
  return {
    cart: (isOrdered && sent.lastFilled) || cart,
    action: isAtCheckout ? CHECKOUT : action,
    checkoutMerchantIds: isOrdered ? checkoutMerchantIds : null,
  };
};
