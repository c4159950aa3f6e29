import { useRef } from 'react';
import { changePurchase, currentPurchase, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { PaymentInProgress } from '@/contract/records/payment';
import { useScreenReturn } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';

/**
 * Makes this screen's purchase the current one again when the owner comes back to the screen. Returns a function that
 * changes the purchase.
 */
export const useOwnPurchase = () => {
  const own = useRef(currentPurchase());
  useScreenReturn(() => dispatch(startPurchase(own.current)));
  return (fields: PaymentInProgress) => {
    changePurchase(fields);
    own.current = currentPurchase();
  };
};
