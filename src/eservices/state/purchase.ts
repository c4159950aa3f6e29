import { setSelectedMerchantData } from '@/checkout/state/paymentDetailsSlice';
import type { Payee } from '@/contract/records/payment';
import { dispatch } from '@/core/state/store';

/** Takes the coupon that was chosen out of the purchase. */
export const removeSelectedPromoInfo = () =>
  dispatch(setSelectedMerchantData({ selectedMerchantData: { promoInfo: {} } }));

/** A service as the screens of the payment take a payee: by the credit line that can pay it. */
export const getEserviceMerchant = (credit_service_key: string, name: string): Payee => ({ credit_service_key, name });
