import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { findOrder, isAsRequested, toPlacedOrder } from '@/checkout/rules/order/findOrder';
import { areSomeParcelsPaymentPending, isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { OrderMeta, OrderRecord, PlacedOrder } from '@/contract/records/order';
import type { Screens } from '@/core/routes';
import { parseJSONObjectString } from '@/core/values/json';
import { goodsKey } from '@/goods/rules/cart/payloads/orderItems';
import { GET_ORDERS } from '@/orders/requests/orderDocuments';
import { settleOnce, settlePayments } from '@/services/payments/earlierPayments';
import type { PaymentKind, PaymentOutcome } from '@/services/payments/paymentKind';
import { noteResult, tellResult } from '@/services/payments/unreadResults';
import { correctGoods } from '@/services/payments/unsettledPayments';
import { runOperation } from '@/services/requests/runOperation';
import { finishOrder } from './finishOrder';

/** An order as it was sent. */
export interface SentOrder {
  payloads: readonly MerchantOrderPayload[];
  /** The other data that the success screen shows, besides the payloads and the answer. */
  shown: Screens['OrderSuccess'];
  /** The id of the draft order that a payment by card has created. */
  draftOrderID?: string;
}

interface OrderAnswer {
  response?: PlacedOrder | null;
}

export type OrderOutcome = PaymentOutcome<OrderAnswer, SentOrder>;

/** References of the orders whose goods have left the cart. */
const finished = new Set<string>();

/**
 * Removes the goods of a placed order from the cart. Goods that were added after the order stay. A second call for the
 * same order does nothing, even if the app has started again since the first one.
 */
export const finishPlacedOrder = ({ payment, answer }: Pick<OrderOutcome, 'payment' | 'answer'>) => {
  if (payment.paidAt || finished.has(payment.reference)) return;
  finished.add(payment.reference);
  const payloads = payment.details?.payloads;
  const { parcels = [], meta } = answer?.response ?? {};
  const { ows_cashback_bundles: bundles = [] } = parseJSONObjectString<OrderMeta>(meta);
  finishOrder(
    payloads
      ? {
          merchantIds: payloads.map(({ merchant_id }) => merchant_id),
          lines: payloads.flatMap(({ productList }) =>
            productList.map(({ productInfo, quantity }) => ({ productId: productInfo.id, quantity })),
          ),
        }
      : {
          merchantIds: parcels.flatMap(({ merchant_id }) => merchant_id ?? []),
          lines: [
            ...bundles.map(({ id }) => ({ productId: id })),
            ...parcels.flatMap(({ items = [] }) =>
              items.flatMap(({ productId, quantity }) => (productId ? { productId, quantity } : [])),
            ),
          ],
        },
  );
};

/** If a supplier has refused its part of an order, this removes that part, so that its goods stay in the cart. */
const withoutRefused = (outcome: OrderOutcome): OrderOutcome => {
  const { standing, payment, answer } = outcome;
  const { parcels = [] } = answer?.response ?? {};
  const isRefused = ({ merchant_id }: MerchantOrderPayload) => {
    const own = parcels.filter((parcel) => String(parcel.merchant_id) === merchant_id);
    return own.length > 0 && own.every(({ status }) => isOrderParcelCancelled(status));
  };
  const { details } = payment;
  if (standing !== 'paid' || !details?.payloads.some(isRefused)) return outcome;
  const payloads = details.payloads.filter((payload) => !isRefused(payload));
  return { ...outcome, payment: { ...payment, details: { ...details, payloads } } };
};

/**
 * If an order is sent a second time, the service may return the first one. If its goods or its payment differ from the
 * request, this function removes the details of the request, because they don't describe the earlier order.
 */
const asAnswered = (outcome: OrderOutcome): OrderOutcome => {
  const { payment, answer, isEarlier, isRepeated } = outcome;
  const order = answer?.response;
  const isNew = !isEarlier && !isRepeated;
  if (isNew || !order?.parcels?.length || (payment.details && isAsRequested(order, payment.details))) {
    return withoutRefused(outcome);
  }
  const ordered = order.parcels.flatMap(({ merchant_id, items = [] }) =>
    items.map(({ productId, quantity, amount }) => ({ merchant_id, product_id: productId, quantity, amount })),
  );
  correctGoods(payment.reference, goodsKey(ordered));
  return { ...outcome, isEarlier: true, payment: { ...payment, details: undefined } };
};

/** Payments for stock orders. As soon as the app knows that an order was placed, call `finishPlacedOrder`. */
export const orderPayments: PaymentKind<OrderAnswer, SentOrder> = {
  name: 'order',
  standing: ({ response }) => {
    // Without an order id, the owner can't open the order. So treat the result as unknown. The app then looks up the
    // order.
    if (!response?.id) return undefined;
    const { parcels = [] } = response;
    if (areSomeParcelsPaymentPending(parcels)) return 'notKnown';
    return parcels.length && parcels.every(({ status }) => isOrderParcelCancelled(status)) ? 'notPaid' : 'paid';
  },
  isReplaceable: ({ response }) => areSomeParcelsPaymentPending(response?.parcels ?? []),
  lookUp: async ({ details, ...payment }) => {
    const { response } = await runOperation<{ response?: { collection?: OrderRecord[] | null } | null }>({
      query: GET_ORDERS,
      variables: { first: 5 },
      location: 'GET_ORDERS',
    });
    const found = findOrder(response?.collection ?? [], { ...payment, draftOrderID: details?.draftOrderID });
    return found && { response: toPlacedOrder(found) };
  },
  asAnswered,
  onSettled: (outcome) => {
    const isPlaced = outcome.standing === 'paid';
    if (isPlaced) finishPlacedOrder(outcome);
    tellResult(outcome, isPlaced ? texts.ORDER_WAS_PLACED : texts.ORDER_WAS_NOT_PLACED);
  },
};

/** Tells whether an order that was loaded again is paid. */
export const standingOf = (order?: OrderRecord | null) =>
  orderPayments.standing({ response: order && toPlacedOrder(order) });

/** Looks for an earlier order whose result wasn't known. If it was placed, its goods and its deal leave the cart. */
export const findPlacedOrder = async () => {
  const placed: OrderOutcome[] = [];
  const onSettled = (outcome: OrderOutcome) => {
    if (outcome.standing !== 'paid') return;
    placed.push(outcome);
    finishPlacedOrder(outcome);
  };
  await settleOnce({ ...orderPayments, onSettled });
  const [first, ...others] = placed;
  others.forEach(orderPayments.onSettled);
  if (!first) return;
  noteResult(first.payment.reference, 'paid', () => orderPayments.onSettled(first));
  return first;
};

/** Looks up orders whose result isn't known, for example because the app was closed too early. */
export const settleOrders = () => settlePayments(orderPayments);
