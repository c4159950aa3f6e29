import { useRef } from 'react';
import { changePurchase, currentPurchase, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { PaymentInProgress } from '@/contract/records/payment';
import { useScreenReturn } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';

/**
 * A link may open another sale over this screen. When the owner comes back, this hook makes the screen's own purchase
 * the current one again. It returns a function that changes the screen's own purchase.
 */
export const useOwnPurchase = () => {
  const own = useRef(currentPurchase());
  useScreenReturn(() => dispatch(startPurchase(own.current)));
  return (fields: PaymentInProgress) => {
    changePurchase(fields);
    own.current = currentPurchase();
  };
};
