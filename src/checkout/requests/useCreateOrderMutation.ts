import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { emitAppEvent, refreshEvents } from '@/core/events';
import { sum } from '@/core/values/numbers';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { generateCreateOrderItems, goodsKey } from '@/goods/rules/cart/payloads/orderItems';
import { getPlaceOrderPayload } from '@/goods/rules/cart/payloads/orderPayloads';
import { orderChanged } from '@/orders/requests/orderChanged';
import { CREATE_ORDER } from '@/orders/requests/orderDocuments';
import type { Purchase } from '@/services/payments/paymentKind';
import { unsettledPayments } from '@/services/payments/unsettledPayments';
import { usePayment } from '@/services/payments/usePayment';
import type { Terms } from '@/services/payments/useTerms';
import { finishPlacedOrder, type OrderOutcome, orderPayments, type SentOrder } from './orderPayments';

interface OrderRequest extends SentOrder, Pick<Purchase<SentOrder>, 'isSumCurrent'> {
  terms: Terms;
  merchantProfileID?: number;
  priorityFee?: number;
}

interface Callbacks {
  /**
   * Runs after the order was placed and its goods have left the cart. It also runs if the service finds an earlier
   * order and places no new one.
   */
  onPlaced: (outcome: OrderOutcome) => unknown;
  onNotPlaced: (outcome: OrderOutcome) => unknown;
  /**
   * Runs if the app doesn't know yet whether the order was placed. If `outcome` has an `answer`, the service has the
   * order, but its payment by card isn't finished yet.
   */
  onNotKnown: (outcome: OrderOutcome) => unknown;
}

/** The only way to place an order. It places an order once, even if the owner presses several times. */
export const useCreateOrderMutation = ({ onPlaced, onNotPlaced, onNotKnown }: Callbacks) => {
  const { pay, isPaying } = usePayment(orderPayments, {
    onPaid: (outcome) => {
      finishPlacedOrder(outcome);
      const startTime = outcome.payment.details?.shown.ttiTimeStart;
      if (startTime && !outcome.isEarlier) {
        callTTIEvent({
          current_screen_name: screenNames.OrderCompleteActivity,
          previousScreenName: screenNames.ConfirmPaymentActivity,
          componentName: ttiComponentNames.ORDER_COMPLETE_ACTIVITY.orderPlacedAPI,
          startTime,
        });
      }
      return onPlaced(outcome);
    },
    onNotPaid: (outcome) => {
      if (outcome.reason !== 'notSent') {
        // Load the current prices, stocks and balances for the next try.
        orderChanged();
        emitAppEvent(refreshEvents.cart);
      }
      return onNotPlaced(outcome);
    },
    onNotKnown,
  });
  const createNewOrder = ({ terms, isSumCurrent, payloads, shown, draftOrderID, ...order }: OrderRequest) => {
    const { merchantProfileID, priorityFee } = order;
    const total = shown.figures?.total ?? sum(payloads.map((payload) => orderFigures(payload).total));
    return pay({
      terms,
      isSumCurrent,
      payee: 'order',
      // If the owner comes back to the page of the card's bank, this is still the same order.
      reference: unsettledPayments<SentOrder>('order').find(
        ({ details }) => draftOrderID && details?.draftOrderID === draftOrderID,
      )?.reference,
      goods: goodsKey(payloads.flatMap(({ productList }) => generateCreateOrderItems(productList))),
      amount: total,
      details: { payloads, shown, draftOrderID },
      request: (reference) => ({
        query: CREATE_ORDER,
        variables: getPlaceOrderPayload(payloads, draftOrderID, merchantProfileID, priorityFee, reference, total),
        location: 'CREATE_ORDER',
      }),
    });
  };
  return { createNewOrder, loading: isPaying };
};
