import { useEffect, useState } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { followCardCheck, watchCardCheck } from '@/checkout/requests/cardChecks';
import { finishPlacedOrder, type OrderOutcome, orderPayments, standingOf } from '@/checkout/requests/orderPayments';
import { usePollOrderDetails } from '@/checkout/requests/usePollOrderDetails';
import { toPlacedOrder } from '@/checkout/rules/order/findOrder';
import { ORDER_PLACE_ERROR_TYPES } from '@/checkout/rules/payment/orderPaymentConstants';
import { currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { OrderRecord } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { useGetOrder } from '@/orders/requests/useGetOrder';
import { notePayment } from '@/services/payments/paymentsOut';
import { noteResult } from '@/services/payments/unreadResults';
import { Toast } from '@/ui/overlays/Toast';
import { openOrderSuccess } from './openOrderSuccess';

const bankPage = () => currentPurchase().creditCardInfo?.bankProviderURL;

/** Shows the page on which the card's bank approves the payment. Then it opens the screen with the result. */
export const useCardApproval = ({ onNotKnown }: { onNotKnown: () => void }) => {
  const [sent, setSent] = useState<OrderOutcome>();
  const [isWithBank, setWithBank] = useState(false);
  const { getOrder, getOrderLoading } = useGetOrder();
  const id = sent?.answer?.response?.id;

  const succeed = (order?: OrderRecord | null) => {
    if (!sent) return;
    const answer = order ? { response: toPlacedOrder(order) } : sent.answer;
    const placed: OrderOutcome = { ...sent, standing: 'paid', answer };
    noteResult(sent.payment.reference, 'paid', () => orderPayments.onSettled(placed));
    finishPlacedOrder(placed);
    openOrderSuccess(placed);
    setWithBank(false);
  };
  const succeedUnchecked = (order?: OrderRecord | null) => {
    succeed(order);
    if (id) watchCardCheck(id);
    Toast({ message: texts.CARD_PAYMENT_BEING_CHECKED, isShort: false, kind: 'note' });
  };
  /** Opens the screen for a refused card. The goods stay in the cart, so the owner can order again. */
  const refuse = () => {
    const reference = sent?.payment.reference;
    if (reference) noteResult(reference, 'notPaid');
    navigate('OrderStatus', {
      reference,
      showSuccess: false,
      error: texts.PAYMENT_FAILED_ASK_BANK_FOR_FIX,
      errorTitle: appStrings.PAYMENT_FAILED,
      errorType: ORDER_PLACE_ERROR_TYPES.CREDIT_CARD_PAYMENT_ERROR,
    });
    setWithBank(false);
  };

  const conclude = (order?: OrderRecord | null, onUndecided = succeedUnchecked) => {
    const standing = standingOf(order);
    if (standing === 'notPaid') refuse();
    else if (standing === 'paid') succeed(order);
    else onUndecided(order);
  };
  /** Opens a screen that waits for the bank, because the owner may have approved the card. */
  const wait = () => {
    if (!id) return;
    navigate('OrderStatus', { orderId: id, waitForBank: () => followCardCheck(id, conclude) });
    setWithBank(false);
  };
  const { pollingOrder, callPollOrderDetails } = usePollOrderDetails({
    onCompleted: conclude,
    onError: (error, order) => (error ? succeedUnchecked(order) : wait()),
  });
  const isLoading = pollingOrder || getOrderLoading;
  const isOut = isWithBank || isLoading;
  useEffect(() => (isOut ? notePayment() : undefined), [isOut]);
  const ids = { variables: { id } };

  // Browsers hide the address of the bank's page from the app, and some banks have words of their own for the result. So
  // the app also asks for the order while that page is open.
  const onDecided = useEffectEvent(conclude);
  const isAtBank = isWithBank && !isLoading;
  useEffect(() => (isAtBank && id ? followCardCheck(id, (order) => onDecided(order)) : undefined), [isAtBank, id]);

  return {
    isLoading,
    /** The address of the bank's page for approving the card payment, while that page is open. */
    bankPage: isWithBank ? bankPage() : undefined,
    ask: (outcome: OrderOutcome) => {
      setSent(outcome);
      // Some banks approve a card without asking the owner.
      if (bankPage()) setWithBank(true);
      else callPollOrderDetails({ variables: { id: outcome.answer?.response?.id } });
    },
    onVerified: () => {
      setWithBank(false);
      callPollOrderDetails(ids);
    },
    /**
     * Runs if the bank refused, or if the owner left the bank's page. The bank may have agreed after all, so check the
     * order.
     */
    onNotVerified: async () => {
      const { data } = await getOrder(ids);
      const order = data?.response;
      if (!order?.parcels?.length) {
        setWithBank(false);
        return onNotKnown();
      }
      conclude(order, wait);
    },
  };
};
