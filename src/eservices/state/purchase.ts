import { setSelectedMerchantData } from '@/checkout/state/paymentDetailsSlice';
import { dispatch } from '@/core/state/store';

/** Takes the coupon that was chosen out of the purchase. */
export const removeSelectedPromoInfo = () =>
  dispatch(setSelectedMerchantData({ selectedMerchantData: { promoInfo: {} } }));
