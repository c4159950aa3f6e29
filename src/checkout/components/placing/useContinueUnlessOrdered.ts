import { paymentTexts } from '@/checkout/paymentTexts';
import { findPlacedOrder } from '@/checkout/requests/orderPayments';
import { usePending } from '@/core/usePending';
import { notePayment } from '@/services/payments/paymentsOut';
import { openOrderSuccess } from './openOrderSuccess';

/**
 * Before an order continues, this looks for an earlier order that was placed after all. If there is one, its success
 * screen opens instead. Meanwhile, links can't open other screens.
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
