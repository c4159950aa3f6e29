import { useRef } from 'react';
import { changePurchase, currentPurchase, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { PaymentInProgress } from '@/contract/records/payment';
import { useScreenReturn } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';

/**
 * Keeps the purchase of this screen. A link may open another sale above the screen. When the owner comes back, this
 * screen's purchase is the current one again. The returned function changes it.
 */
export const useOwnPurchase = () => {
  const own = useRef(currentPurchase());
  useScreenReturn(() => dispatch(startPurchase(own.current)));
  return (fields: PaymentInProgress) => {
    changePurchase(fields);
    own.current = currentPurchase();
  };
};
