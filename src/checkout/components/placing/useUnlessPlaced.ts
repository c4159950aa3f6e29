import { paymentTexts } from '@/checkout/paymentTexts';
import { findPlacedOrder } from '@/checkout/requests/orderPayments';
import { usePending } from '@/core/usePending';
import { notePayment } from '@/services/payments/paymentsOut';
import { openOrderSuccess } from './openOrderSuccess';

/** Goes on with an order, unless an earlier one was placed after all. From the press on no link leads its owner away. */
export const useUnlessPlaced = () => {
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
