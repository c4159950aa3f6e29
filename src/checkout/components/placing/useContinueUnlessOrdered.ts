import { paymentTexts } from '@/checkout/paymentTexts';
import { findPlacedOrder } from '@/checkout/requests/orderPayments';
import { usePending } from '@/core/usePending';
import { notePayment } from '@/services/payments/paymentsOut';
import { openOrderSuccess } from './openOrderSuccess';

/**
 * Continues with an order, unless an earlier order was placed after all. After the press, no link can open another
 * screen.
 */
export const useContinueUnlessOrdered = () => {
  const { pending, waitFor } = usePending();
  const unlessPlaced = (goOn: () => Promise<unknown>) => {
    const run = async () => {
      const earlier = await findPlacedOrder();
      return earlier ? openOrderSuccess(earlier) : goOn();
    };
    return waitFor(paymentTexts.CHECKING_ORDER, () => run().finally(notePayment()));
  };
  return { pending, unlessPlaced };
};
