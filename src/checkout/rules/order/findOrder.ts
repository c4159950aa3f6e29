import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { OrderMeta, OrderRecord, PlacedOrder } from '@/contract/records/order';
import { serviceLead } from '@/core/serviceClock';
import { getTimeFromDate, getUtcTime } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { sum } from '@/core/values/numbers';
import { type OrderFigures, orderFigures } from '@/goods/rules/cart/orderFigures';
import { generateCreateOrderItems, goodsKey } from '@/goods/rules/cart/payloads/orderItems';
import { longestDelay } from '@/services/payments/earlierPayments';
import { goodsMarkOf, type UnsettledPayment } from '@/services/payments/unsettledPayments';

/** The data that the phone has about an order that was sent. */
interface SentOrder extends Pick<UnsettledPayment, 'reference' | 'startedAt' | 'goodsMark'> {
  /**
   * The id of the draft order that a payment by card has created. This id finds the order even if a later attempt has
   * a new reference.
   */
  draftOrderID?: string;
}

/** The largest expected difference between the clocks, in milliseconds. */
const clockDifference = 60_000;

/** Without a zone, the service's time can be the local or the universal one. */
const wasPlacedBy = (startedAt: number, { created_at }: OrderRecord) =>
  [getTimeFromDate(created_at), getUtcTime(created_at)].some((time) => {
    const delay = time - serviceLead() - startedAt;
    return delay >= -clockDifference && delay <= longestDelay;
  });

const goodsOf = ({ parcels = [] }: OrderRecord) =>
  goodsKey(parcels.flatMap(({ merchant_id, items = [] }) => items.map((item) => ({ ...item, merchant_id }))));

/**
 * Finds the order that a request has created. The order has the same reference as the request. If the service doesn't
 * send a reference, the app compares the goods and the time.
 */
export const findOrder = (
  orders: readonly OrderRecord[],
  { reference, startedAt, goodsMark, draftOrderID }: SentOrder,
) =>
  orders.find((order) => {
    // A draft becomes an order, with parcels, only once the payment has arrived.
    if (draftOrderID && order.id === draftOrderID) return Boolean(order.parcels?.length);
    const meta = parseJSONObjectString<OrderMeta>(order.meta);
    if (meta.reference) return meta.reference === reference;
    return wasPlacedBy(startedAt, order) && goodsMarkOf({ goods: goodsOf(order) }) === goodsMark;
  });

/** Turns an order into the answer that the service gives when an order is placed. */
export const toPlacedOrder = ({
  id = '',
  meta,
  status,
  requested_delivery_date,
  parcels,
}: OrderRecord): PlacedOrder => ({
  id,
  meta,
  status,
  requested_delivery_date,
  parcels: parcels?.map((parcel) => ({
    parcelId: parcel.id ?? '',
    merchant_id: parcel.merchant_id,
    status: parcel.status,
    meta: parcel.meta,
    items: parcel.items?.map(({ product_id, quantity, meta: ofItem, name, amount }) => ({
      productId: product_id,
      quantity,
      meta: ofItem,
      name,
      amount,
    })),
  })),
});

interface RequestedOrder {
  payloads: readonly MerchantOrderPayload[];
  shown: { figures?: Pick<OrderFigures, 'taken'> };
  draftOrderID?: string;
}

/** The service may round the price of each line in another way. If it leaves out an amount, nothing can be compared. */
const isSameSum = (amounts: readonly unknown[], requested: number) =>
  amounts.includes(undefined) || Math.abs(sum([...amounts, -requested])) < 0.05;

/**
 * True if a placed order has the requested goods and payment. If an order was sent twice, the service answers with the
 * first one, which may be different. Goods that a deal has added for free are no difference.
 */
export const isAsRequested = (
  { id, meta, parcels = [] }: PlacedOrder,
  { payloads, shown, draftOrderID }: RequestedOrder,
) => {
  const items = parcels.flatMap((parcel) => parcel.items ?? []);
  const requested = payloads.flatMap(({ productList }) => generateCreateOrderItems(productList));
  const paid = parseJSONObjectString<OrderMeta>(meta);
  const toPay = (field: 'points_to_use' | 'credits_to_use') =>
    sum(payloads.map((payload) => Math.min(payload[field], (shown.figures ?? orderFigures(payload)).taken)));
  const hasGoods =
    requested.every(({ product_id, quantity }) =>
      items.some((item) => item.productId === product_id && Number(item.quantity) >= quantity),
    ) &&
    isSameSum(
      items.map(({ amount }) => amount?.value),
      sum(requested.map(({ amount }) => amount.value)),
    );
  return (
    (hasGoods || !items.length) &&
    isSameSum([paid.points_to_use], toPay('points_to_use')) &&
    isSameSum([paid.credits_to_use], toPay('credits_to_use')) &&
    (!draftOrderID || id === draftOrderID)
  );
};
