import { setSelectedMerchantData } from '@/checkout/state/paymentDetailsSlice';
import type { Payee, PaymentInProgress } from '@/contract/records/payment';
import { dispatch } from '@/core/state/store';

/** Stores a purchase without the coupon that was chosen for it. */
export const removeSelectedPromoInfo = (purchase: PaymentInProgress) =>
  dispatch(setSelectedMerchantData({ selectedMerchantData: { ...purchase, promoInfo: {} } }));

/** A service as the screens of the payment take a payee: by the credit line that can pay it. */
export const getEserviceMerchant = (credit_service_key: string, name: string): Payee => ({ credit_service_key, name });
