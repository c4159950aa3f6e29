import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { OrderMeta, OrderRecord, PlacedOrder } from '@/contract/records/order';
import { getTimeFromDate } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { generateCreateOrderItems, goodsKey } from '@/goods/rules/cart/payloads/orderItems';

/** What is known of an order that was sent. After a sign-out, its payloads are forgotten. */
interface SentOrder {
  reference: string;
  startedAt: number;
  payloads?: readonly MerchantOrderPayload[];
  /** The draft of a payment by card. Its order keeps the reference under which it was sent first. */
  draftOrderID?: string;
}

/** By how much the clocks of phone and service may differ, in milliseconds. */
const clockDifference = 60_000;

const hasSameGoods = ({ parcels = [] }: OrderRecord, payloads: readonly MerchantOrderPayload[]) =>
  goodsKey(parcels.flatMap(({ merchant_id, items = [] }) => items.map((item) => ({ ...item, merchant_id })))) ===
  goodsKey(payloads.flatMap(({ productList }) => generateCreateOrderItems(productList)));

/** The order that came of a request, by its reference or, where the service doesn't tell that, by what is in it. */
export const findOrder = (
  orders: readonly OrderRecord[],
  { reference, startedAt, payloads, draftOrderID }: SentOrder,
) =>
  orders.find((order) => {
    if (draftOrderID && order.id === draftOrderID) return true;
    const meta = parseJSONObjectString<OrderMeta>(order.meta);
    if (meta.reference) return meta.reference === reference;
    return (
      payloads !== undefined &&
      getTimeFromDate(order.created_at) >= startedAt - clockDifference &&
      hasSameGoods(order, payloads)
    );
  });

/** An order as the service answers when it is placed. */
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

/** Whether a placed order has all that was asked for. One that was asked for twice gets the answer of the first time. */
export const holdsAll = ({ parcels }: PlacedOrder, payloads: readonly MerchantOrderPayload[]) => {
  const items = (parcels ?? []).flatMap((parcel) => parcel.items ?? []);
  const asked = payloads.flatMap(({ productList }) => generateCreateOrderItems(productList));
  return asked.every(({ product_id, quantity }) =>
    items.some((item) => item.productId === product_id && Number(item.quantity) >= quantity),
  );
};
