import { paymentTexts } from '@/checkout/paymentTexts';
import { findPlacedOrder, type OrderOutcome } from '@/checkout/requests/orderPayments';
import { navigate } from '@/core/navigation';
import { getSession } from '@/core/session';
import { usePending } from '@/core/usePending';
import { notePayment } from '@/services/payments/paymentsOut';
import { unreadResult } from '@/services/payments/unreadResults';
import { unsettledPayments } from '@/services/payments/unsettledPayments';
import type { Terms } from '@/services/payments/useTerms';
import { recordFault } from '@/services/requests/requestFailure';
import { openOrderSuccess } from './openOrderSuccess';

interface OrderToPlace {
  /** Loads the parts of the sum that the service doesn't check, such as the fee for credit. */
  ask: () => Promise<Terms>;
  place: (terms: Terms) => unknown;
}

/**
 * Every button that places an order calls `askAndPlace`. It first looks for an earlier order whose result wasn't known.
 * If that order was placed, its success screen opens, and no new order is placed. During the check, links can't open
 * other screens.
 */
export const useAskAndPlace = ({ ask, place }: OrderToPlace) => {
  const { pending, waitFor } = usePending();
  /** Tells why an order wasn't sent, or that nobody knows whether it was placed. */
  const openConnectionIssue = ({ standing, refusal, text, payment }: Partial<OrderOutcome> = {}) => {
    const isNotKnown = standing === 'notKnown';
    navigate('ConnectionIssueScreen', {
      // An earlier order may have been placed, too.
      isNotKnown: isNotKnown || unsettledPayments('order').some((order) => unreadResult(order.reference) !== 'notPaid'),
      reason: isNotKnown ? refusal && text : text,
      reference: payment?.reference,
      connectionIssuePlaceOrderAgain: askAndPlace,
    });
  };
  const askAndPlace = () => {
    const run = async () => {
      const earlier = await findPlacedOrder();
      if (earlier) return openOrderSuccess(earlier);
      const terms = await ask().catch(recordFault);
      if (terms) return place(terms);
      // If the sign-in has ended, the login opens by itself, so don't open another screen.
      if (!getSession().isTokenExpired) openConnectionIssue();
    };
    return waitFor(paymentTexts.CHECKING_ORDER, () => run().finally(notePayment()));
  };
  return { pending, askAndPlace, openConnectionIssue };
};
