import { changePurchase } from '@/checkout/state/paymentDetailsSlice';

export const removeSelectedPromoInfo = () => changePurchase({ promoInfo: {} });
