import { changePurchase } from '@/checkout/state/paymentDetailsSlice';

/** Removes the chosen coupon from the purchase. */
export const removeSelectedPromoInfo = () => changePurchase({ promoInfo: {} });
