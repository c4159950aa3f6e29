import { changePurchase } from '@/checkout/state/paymentDetailsSlice';

/** Takes the coupon that was chosen out of the purchase. */
export const removeSelectedPromoInfo = () => changePurchase({ promoInfo: {} });
