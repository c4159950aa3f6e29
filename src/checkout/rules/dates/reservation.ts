/*
 * Picks the text for a reserved date from the cart's progress towards the minimum and from how
 * urgent the reservation is.
 */
import { reservationTexts as texts } from '@/checkout/reservationTexts';
import { appStrings } from '@/core/appStrings';
import { getShortPesos } from '@/core/values/money';
import { DELIVERY_RESERVATION_NUDGE_MODES } from '@/goods/rules/deliveryDateConstants';

export const isCartMode = (mode?: string) => mode === DELIVERY_RESERVATION_NUDGE_MODES.cart;

/** The text that tells the owner what to do next to keep a reserved date. */
export const getDeliveryReservationStateDescription = (
  isMinimumMet: boolean,
  hasAmount: boolean,
  remainingAmount: number,
  _minimumAmount: number,
  isUrgent: boolean,
  mode?: string,
) => {
  // Cart mode wins over the amounts, so no missing sum is shown there even below the minimum.
  if (isCartMode(mode) || isMinimumMet) {
    return isUrgent ? texts.CHECKOUT_BEFORE_EXPIRE : texts.CHECKOUT_BEFORE_EXPIRE_DEFAULT;
  }
  // An empty cart gets no sum to add, just a general text.
  if (!hasAmount) return isUrgent ? texts.CHECKOUT_BEFORE_EXPIRE : texts.RESERVED_PROMO_PACKS_AND_STOCKS;
  // From here on the cart has goods but is below the minimum, and urgency no longer changes the
  // text.
  const missing = getShortPesos(remainingAmount);
  return `${appStrings.ADD} ${missing} ${texts.DONT_LOSE_RESERVED_STOCKS}`;
};
