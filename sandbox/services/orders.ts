import { AVAILABLE } from '@/contract/orders';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { NewOrder, OrderMeta } from '@/contract/records/order';
import { type Call, Refusal, type Service } from '../service';
import { merchantOf } from '../world/catalog/merchants';
import { packOf } from '../world/catalog/products';
import { coinGroups, payWithCoins } from '../world/coins';
import { takeCredit } from '../world/credit';
import { newOrder, type Order, type Parcel } from '../world/newOrder';
import { openParcel, ordersOf } from '../world/orders';
import { day, localDate, longDate } from '../world/time';

const schema = `
  type Amount { value: String }
  type ParcelItem {
    product_id: String bundle_id: String quantity: Int amount: Amount name: String meta: String
    bundle_items: [ParcelItem]
  }
  type Charge { type: String value: Float amount: Float adjusted_amount: Float }
  type ParcelPayment { method: String amount: Float adjusted_amount: Float fee: Charge discount: Charge }
  type Parcel {
    id: String reference_id: String merchant_id: String status: String requested_delivery_date: String
    delivery_date: String reject_reason: String status_reason: String status_description: String
    delivery_charges: Float cancellation_date: String priority_fee: Float total: Float created_at: String
    updated_at: String meta: String payment: ParcelPayment items: [ParcelItem]
  }
  type MergedOrder { merchant_id: String reference_id: String }
  type Order {
    id: String store_id: String meta: String status: String requested_delivery_date: String created_at: String
    is_answered: Boolean is_positive: Boolean merge_with: [MergedOrder] parcels: [Parcel]
  }
  type OrderPage { collection: [Order] cursor: String }
  type DeliveryDate { date: String day: String status: String with_existing_order: Boolean }
  input AmountInput { value: Float }
  input CashbackInput { rebate_value: Float }
  input NewOrderItem {
    merchant_id: String! product_id: String! quantity: Int! amount: AmountInput name: String
    cashback_bundle: CashbackInput
  }
  input RequestedDeliveryDate { merchant_id: String! delivery_date: String! }
  input PaymentInput {
    merchant_id: String! amount: Float method: String merchant_profile_id: Int credit_service_option_id: String
    payment_id: String payment_order_id: String provider_source_id: String payment_request_id: String
  }
  input PromotionInput { merchant_id: String! promotion_ids: [String] mp_promotion_ids: [String] }
  extend type Query {
    orders(first: Int, after: String): OrderPage
    order(id: String, reference_id: String): Order
    get_delivery_dates(merchant_id: ID!): [DeliveryDate]
  }
  extend type Mutation {
    order_create(
      items: [NewOrderItem]! requested_delivery_date: String meta: String
      requested_delivery_dates: [RequestedDeliveryDate] payments: [PaymentInput] promotions: [PromotionInput]
      order_id: String priority_fee: Float
    ): Order
  }
`;

const weekday = (moment: number) =>
  new Date(moment).toLocaleDateString('en', { weekday: 'long', timeZone: 'Asia/Manila' });
/** "December 24, 2026" is listed as "Dec 24, 2026". */
const shortDate = (moment: number) => longDate(moment).replace(/^(...)\w*/, '$1');

const answer = ({ isAnswered, isPositive, ...order }: Order) => ({
  ...order,
  is_answered: isAnswered,
  is_positive: isPositive,
});

interface Lookup {
  id?: string;
  reference_id?: string;
}

type CreateArguments = Partial<Omit<NewOrder, 'priorityFee'>> & Pick<NewOrder, 'items'> & { priority_fee?: number };

const createOrder = ({ items, payments = [], meta, priority_fee, ...more }: CreateArguments, call: Call) => {
  const { world, store } = call;
  const orders = ordersOf(world, store);
  const { reference = world.newId('order-'), ows_cashback_bundles = [] }: OrderMeta = JSON.parse(meta || '{}');
  const known = orders.find((order) => order.reference === reference);
  if (known) return answer(known);
  if (!items.length) throw new Refusal(['Walang laman ang order.', 'There is nothing in this order.']);
  for (const { product_id, name, quantity } of items) {
    const left = packOf(world, product_id)?.max_qty ?? 0;
    if (quantity < 1 || quantity > Number(left))
      throw new Refusal([`${name}: ${left} na lang`, `${name}: ${left} left`]);
  }
  const merchantIds = [...new Set(items.map(({ merchant_id }) => merchant_id))];
  const mergedWith = merchantIds.flatMap((merchantId) => openParcel(world, store, merchantId) ?? []);
  const order = newOrder(world, {
    reference,
    parcels: merchantIds.map((merchantId, index) => {
      const payment = payments.find((one) => one.merchant_id === merchantId);
      return {
        merchantId,
        lines: items
          .filter((item) => item.merchant_id === merchantId)
          .map(({ product_id, quantity }) => ({ id: product_id, quantity })),
        deliverOn:
          more.requested_delivery_dates?.find((one) => one.merchant_id === merchantId)?.delivery_date ??
          localDate(world.now() + (merchantOf(merchantId)?.deliversIn ?? 1) * day),
        method: payment?.method,
        pays: payment?.amount,
        comesAlong: mergedWith.some((parcel) => parcel.merchant_id === merchantId),
        priorityFee: index ? 0 : priority_fee,
        bundle: ows_cashback_bundles.find(({ id }) => id.startsWith(`${merchantId}#`)),
      };
    }),
  });
  takeMoney(order, payments, call);
  for (const { product_id, quantity } of items) {
    const pack = packOf(world, product_id);
    if (pack) pack.stock -= quantity;
  }
  store.orderCount += 1;
  orders.unshift(order);
  return { ...answer(order), merge_with: mergedWith };
};

/** By coins all at once, so that a purse that is too small pays for nothing; by credit supplier by supplier. */
const takeMoney = ({ reference, parcels }: Order, payments: NewOrder['payments'], { world, store }: Call) => {
  const paidBy = (method: string) => parcels.filter(({ payment }) => payment.method === method);
  const amount = (some: Parcel[]) => some.reduce((total, { payment }) => total + Number(payment.amount), 0);
  if (paidBy(PAYMENT_METHODS.CARD).length) {
    throw new Refusal(['Hindi muna makakabayad gamit ang card.', "You can't pay by card right now."]);
  }
  const byCredit = paidBy(PAYMENT_METHODS.LEDRA);
  const { limit = 0, used = 0 } = (store.services.LEDRA === 'ACTIVE' && store.credit) || {};
  if (amount(byCredit) > limit - used) {
    throw new Refusal(['Kulang ang natitira mong Ledra.', 'This is more than your store credit allows.']);
  }
  const coins = amount(paidBy(PAYMENT_METHODS.TOKARA));
  if (coins)
    payWithCoins(world, store, { amount: coins, group: coinGroups.ordering, title: 'Order', details: reference });
  for (const { merchant_id, payment } of byCredit) {
    const merchant = merchantOf(merchant_id);
    const option = payments.find((one) => one.merchant_id === merchant_id)?.credit_service_option_id ?? '1';
    takeCredit(world, store, {
      key: merchant?.credit_service_key ?? '',
      option,
      amount: Number(payment.amount),
      reference: `${reference} ${merchant_id}`,
      name: merchant?.name ?? '',
    });
  }
};

export default {
  schema,
  graphql: {
    orders: ({ first = 20, after }: { first?: number; after?: string }, { world, store }: Call) => {
      const orders = ordersOf(world, store);
      const start = Number(after || 0);
      const end = start + first;
      return { collection: orders.slice(start, end).map(answer), cursor: end < orders.length ? String(end) : '' };
    },
    order: ({ id, reference_id }: Lookup, { world, store }: Call) => {
      const found = ordersOf(world, store).find(
        (order) =>
          (id && order.id === id) || (reference_id && order.parcels.some((one) => one.reference_id === reference_id)),
      );
      return found ? answer(found) : null;
    },
    get_delivery_dates: ({ merchant_id }: { merchant_id: string }, { world, store }: Call) => {
      const merchant = merchantOf(merchant_id);
      if (!merchant) throw new Refusal(['Wala na ang supplier na ito.', 'This supplier is gone.']);
      const expected = openParcel(world, store, merchant_id)?.requested_delivery_date;
      return Array.from({ length: 7 }, (_, index) => {
        const moment = world.now() + (merchant.deliversIn + index) * day;
        return {
          date: shortDate(moment),
          day: weekday(moment),
          status: index === 3 ? 'FULL' : AVAILABLE,
          with_existing_order: localDate(moment) === expected,
        };
      });
    },
    order_create: createOrder,
  },
} satisfies Service;
