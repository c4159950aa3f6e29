import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { areSomeParcelsPaymentPending } from '@/checkout/rules/order/parcelTests';
import type { OrderRecord } from '@/contract/records/order';
import { GET_ORDER } from '@/orders/requests/orderDocuments';
import { askUntilKnown } from '@/services/payments/askUntilKnown';
import { follow, settlePayments } from '@/services/payments/earlierPayments';
import type { PaymentKind } from '@/services/payments/paymentKind';
import { resultRead, tellResult } from '@/services/payments/unreadResults';
import { keepPayment } from '@/services/payments/unsettledPayments';
import { runOperation } from '@/services/requests/runOperation';
import { standingOf } from './orderPayments';

interface Answer {
  response?: OrderRecord | null;
}

const lookUp = async ({ reference: id }: { reference: string }) => {
  const answer = await runOperation<Answer>({ query: GET_ORDER, variables: { id }, location: 'GET_ORDER' });
  return answer.response ? answer : undefined;
};

/**
 * Card payments that the bank is still checking after the order was placed. They are a separate kind of payment, so
 * that they don't block the payment for the next order.
 */
const cardChecks: PaymentKind<Answer> = {
  name: 'cardCheck',
  standing: ({ response }) => standingOf(response),
  lookUp,
  onSettled: (outcome) => {
    if (outcome.standing === 'notPaid') tellResult(outcome, texts.CARD_ORDER_CANCELLED);
    // The owner has already read that the order was placed.
    else resultRead(outcome.payment.reference);
  },
};

/** Remembers an order whose card is still being checked. If the bank refuses the card, a message tells the owner. */
export const watchCardCheck = (orderId: string) => {
  const payment = { reference: orderId, startedAt: Date.now() };
  keepPayment(cardChecks.name, payment);
  follow(cardChecks, payment);
};

export const settleCardChecks = () => settlePayments(cardChecks);

/**
 * Asks for an order again and again until the bank has accepted or refused its card, and then calls `onDecided`. The
 * returned function ends this earlier.
 */
export const followCardCheck = (orderId: string, onDecided: (order: OrderRecord) => void) =>
  askUntilKnown(async () => {
    const order = (await lookUp({ reference: orderId }))?.response;
    return order?.parcels?.length && !areSomeParcelsPaymentPending(order.parcels) ? order : undefined;
  }, onDecided);
